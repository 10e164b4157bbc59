/** Whether any answer comes back in time. */
export const reach = async (url: string, timeoutMs: number, options: RequestInit = {}) => {
  // Phones have no `AbortSignal.timeout`.
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    const answer = await fetch(url, { method: 'HEAD', cache: 'no-store', signal: controller.signal, ...options });
    // Browsers report an answer that nobody reads as a failed request.
    await answer.text();
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
};
