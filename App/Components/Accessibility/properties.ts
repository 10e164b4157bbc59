import { Platform, type View } from 'react-native';

import { t } from 'App/I18n/i18n';

const isBrowser = Platform.OS === 'web';

/** For what stands in the place of something that loads. */
export const loadingProperties = () =>
  ({ role: 'progressbar', 'aria-busy': true, 'aria-label': t('standard._LOADING') }) as const;

/** For a bar or ring that fills; `progress` runs from 0 to 1. */
export const progressProperties = (progress: number) => {
  const percent = Math.round(progress * 100);
  return {
    role: 'progressbar',
    'aria-label': `${percent}%`,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': percent,
  } as const;
};

/** Phones know headings, but not their levels. */
export const headingProperties = (level: number) =>
  ({ role: 'heading', ...(isBrowser && { 'aria-level': level }) }) as const;

/** Phones call every chosen control "selected". Browsers keep that word for tabs and options: a button is "pressed". */
export const selectionProperties = (role: string, isSelected: boolean | undefined, isCurrent: boolean | undefined) => {
  if (!isBrowser) return { 'aria-selected': isSelected ?? isCurrent };
  return { [role === 'button' ? 'aria-pressed' : 'aria-selected']: isSelected, 'aria-current': isCurrent || undefined };
};

const letKeyboardIn = (view: View | null) => (view as unknown as HTMLElement | null)?.removeAttribute('disabled');

/** Browsers take the keyboard away from a disabled button and let it pass by; a phone's screen reader stops there anyway. */
export const reachableProperties = isBrowser ? ({ tabIndex: 0, ref: letKeyboardIn } as const) : undefined;
