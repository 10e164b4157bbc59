/** Whether any answer comes back in time. */
export const reach = async (url: string, timeoutMs: number, options: RequestInit = {}) => {
  // Phones have no `AbortSignal.timeout`.
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    await fetch(url, { method: 'HEAD', cache: 'no-store', signal: controller.signal, ...options });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
};
