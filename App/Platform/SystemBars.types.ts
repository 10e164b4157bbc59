export interface SystemBars {
  /** `light` icons for dark grounds. */
  setStatusBar: (icons: 'light' | 'dark', backgroundColor?: string) => void;
  setStatusBarHidden: (isHidden: boolean) => void;
  /** Android's bar with back and home; nothing elsewhere. */
  setNavigationBar: (icons: 'light' | 'dark', backgroundColor?: string) => void;
  setNavigationBarHidden: (isHidden: boolean) => void;
}
