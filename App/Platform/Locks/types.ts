/** Names that one piece of work holds at a time; in the browser across its tabs. An ended process holds none. */
export interface Locks {
  /** Waits for those who asked earlier, and answers the function that lets go. */
  acquire: (name: string) => Promise<() => void>;
  isHeld: (name: string) => Promise<boolean>;
}
