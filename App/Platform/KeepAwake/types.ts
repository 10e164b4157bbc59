export interface KeepAwake {
  /** The screen stays on while any owner asks for it. */
  activate: (owner: string) => void;
  deactivate: (owner: string) => void;
}
