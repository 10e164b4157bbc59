import type * as Expo from 'expo';
import type { ComponentType } from 'react';

import { AppLinks } from 'App/Platform/AppLinks';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { tellReturn } from 'App/Platform/shared/webSignInReturn';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import './warmUp';

// By its own file, as Expo's entry point has it: the package's index also runs what only native modules need.
// The file comes as source that our compiler's settings refuse, so it is required.
const registerRootComponent: typeof Expo.registerRootComponent =
  require('expo/src/launch/registerRootComponent').default;

/**
 * Controls of the kit mark the keyboard's place themselves. Whatever else it reaches, such as a link in a text, gets their
 * two colours here, in place of the browser's frame; what only we can focus, such as a dialog, gets none.
 */
const markKeyboard = () => {
  const rules = document.head.appendChild(document.createElement('style'));
  rules.textContent = `
    :where(:focus-visible) { outline: 2px solid var(--ring); outline-offset: -2px; }
    :where([role="link"]:focus-visible) { outline-offset: 1px; border-radius: 2px; box-shadow: 0 0 0 1px var(--inner-ring); }
    :where([tabindex="-1"]) { outline: none; }`;
  document.addEventListener('focusin', () => {
    const { style } = document.documentElement;
    style.setProperty('--ring', ColorsHelper.get('color_accent_primary'));
    style.setProperty('--inner-ring', ColorsHelper.get('color_layout_surface'));
  });
};

/**
 * On Android the page makes room for the keyboard, as the app does. An iPhone's browser would zoom in on each field, whose
 * letters are smaller than 16 points, and stay there; its readers can zoom all the same.
 */
const fitPhones = () => {
  const isIPhone = CSS.supports('-webkit-touch-callout', 'none');
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (viewport) viewport.content += isIPhone ? ', maximum-scale=1' : ', interactive-widget=resizes-content';
};

const canParse = (url: string | URL, base?: string | URL) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};

export const launch = (getRoot: () => ComponentType) => {
  // In a sign-in window that has come back there is nothing to draw: the client that opened it closes it.
  if (location.href.startsWith(AuthBrowser.getReturnUrl(''))) {
    tellReturn();
    return;
  }
  // Out of the address before the history gets a second entry with it.
  void AppLinks.getInitialLink();
  markKeyboard();
  fitPhones();
  // Safari has it since version 17.
  if (!('canParse' in URL)) Object.assign(URL, { canParse });
  // Once the script has ended: until then every error that a package throws and catches makes Chromium parse the whole
  // script a second time.
  queueMicrotask(() => registerRootComponent(getRoot()));
};
