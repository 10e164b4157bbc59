import type { SystemBars as Contract } from './types';

/** Browsers on phones paint their own bar in the colour that the page names. */
const setThemeColor = (color: string) => {
  const existing = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  const meta = existing ?? document.createElement('meta');
  meta.name = 'theme-color';
  meta.content = color;
  if (!existing) document.head.append(meta);
};

export const SystemBars: Contract = {
  setStatusBar(_icons, backgroundColor) {
    if (backgroundColor && typeof document !== 'undefined') setThemeColor(backgroundColor);
  },
  setStatusBarHidden: () => undefined,
  setNavigationBar: () => undefined,
  setNavigationBarHidden: () => undefined,
};
