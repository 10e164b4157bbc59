export interface SystemBars {
  /**
   * `light` icons for dark grounds. Phones draw the screen under the bars, so only the browser, whose own bar
   * takes the page's colour, needs to know the ground.
   */
  setStatusBar: (icons: 'light' | 'dark', backgroundColor?: string) => void;
  setStatusBarHidden: (isHidden: boolean) => void;
  /** Android's bar with back and home; nothing elsewhere. */
  setNavigationBar: (icons: 'light' | 'dark') => void;
  setNavigationBarHidden: (isHidden: boolean) => void;
}
