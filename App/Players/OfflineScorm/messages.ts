/** One chapter's run-time data, by element: "cmi.core.lesson_status". SCORM calls a chapter a SCO. */
export type Cmi = Record<string, string>;

/** Commit and Finish carry the whole record, and get no answer: the content's calls cannot wait for one. */
export type LauncherRequest = { request: 'LoadRemoteSco' } | { request: 'Commit' | 'Finish'; scoId: string; cmi: Cmi };

/** What the launcher is told. `PlayerURL` sends "BACKGROUND" by itself. */
export type LauncherOrder =
  | { type: 'LAUNCH'; launchUrl: string; title: string; closeLabel: string; cmi: Cmi }
  | { type: 'UNLOAD' | 'BACKGROUND' };

const isCmi = (cmi: unknown) =>
  typeof cmi === 'object' && cmi !== null && Object.values(cmi).every((value) => typeof value === 'string');

/** The content shares the launcher's origin, so it can send anything, also in the name of another chapter. */
export const readRequest = (text: string, runningScoId: string): LauncherRequest | undefined => {
  try {
    const { request, scoId, cmi } = JSON.parse(text);
    if (request === 'LoadRemoteSco') return { request };
    const isSave = request === 'Commit' || request === 'Finish';
    return isSave && scoId === runningScoId && isCmi(cmi) ? { request, scoId, cmi } : undefined;
  } catch {
    return undefined;
  }
};
