export interface Connectivity {
  /** Whether an answer, whatever it says, comes back from the address in time. */
  canReach: (url: string, timeoutMs: number) => Promise<boolean>;
}
