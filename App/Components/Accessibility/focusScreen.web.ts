/** Where the keyboard was last on each screen. */
const lastPlaces = new WeakMap<Element, HTMLElement>();

/** For the view that holds a screen. */
export const screenProperties = {
  tabIndex: -1,
  dataSet: { screen: '' },
  onFocus: ({ currentTarget, target }: { currentTarget: unknown; target: unknown }) => {
    if (currentTarget instanceof Element && target instanceof HTMLElement) lastPlaces.set(currentTarget, target);
  },
} as const;

const isInReach = (element: Element | null | undefined): element is HTMLElement =>
  element instanceof HTMLElement && element.getClientRects().length > 0 && !element.closest('[inert]');

/** Puts the keyboard on the screen that shows, unless it is there already: where it was before, else on the title. */
export const focusScreen = () => {
  // Until somebody has pressed something, the top of the page is the right place.
  if (navigator.userActivation?.hasBeenActive === false) return;
  // Of stacks within each other, the innermost comes last.
  const screen = [...document.querySelectorAll('[data-screen]')].findLast(isInReach);
  const { activeElement } = document;
  if (!screen || (activeElement !== screen && screen.contains(activeElement))) return;
  const lastPlace = lastPlaces.get(screen);
  const findTitle = () =>
    [...screen.querySelectorAll('h1')].find((title) => isInReach(title) && !title.closest('[aria-busy=true]'));
  const place = lastPlace !== screen && isInReach(lastPlace) ? lastPlace : findTitle();
  if (place?.tagName === 'H1') place.tabIndex = -1;
  (place ?? screen).focus({ preventScroll: true });
};
