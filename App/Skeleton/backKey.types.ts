/** What the back key does on a screen now; nothing when the screen takes no notice of it. */
export type GetBackAction = () => (() => void) | undefined;
