/** How long a start waits for an answer that it can do without. */
export const PATIENCE_MS = 10_000;
