import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { HALVORN_PRELOGIN_BUTTON_COLOR } from 'App/Utils/Constants/accounts';

export type ButtonKind = 'raised' | 'text' | 'outlined' | 'outlinedChip' | 'filledChip';
export type ButtonTheme = 'primary' | 'secondary' | 'alert' | 'negative' | 'header' | 'oemLogin' | 'userChoice';

export interface ButtonLook {
  label: string;
  ground?: string;
  border?: string;
}

const get = ColorsHelper.get;

const textColor = (theme: string): string => {
  if (theme === 'secondary') return get('color_typography_secondary');
  if (theme === 'alert') return get('color_typography_error');
  if (theme === 'negative') return get('color_button_label_negative');
  if (theme === 'header') return get('color_header_accent');
  return get('color_button_label_accent_secondary');
};

const looks: Record<ButtonKind, (theme: string) => ButtonLook> = {
  raised: (theme) => {
    if (theme === 'secondary') return { ground: get('color_accent_soft'), label: get('color_typography_accent') };
    if (theme === 'alert')
      return { ground: get('color_semantic_error_default'), label: get('color_typography_negative') };
    if (theme === 'oemLogin') return { ground: HALVORN_PRELOGIN_BUTTON_COLOR, label: get('color_typography_negative') };
    return { ground: get('color_button_background_primary'), label: get('color_button_label_primary') };
  },
  text: (theme) => ({ label: textColor(theme) }),
  outlined: (theme) => {
    if (theme === 'secondary') return { label: get('color_typography_primary'), border: get('color_border_control') };
    return { label: textColor(theme), border: textColor(theme) };
  },
  outlinedChip: () => ({ label: get('color_typography_primary'), border: get('color_border_control') }),
  filledChip: () => ({ ground: get('color_accent_soft'), label: get('color_typography_accent') }),
};

/** Colours of a button; a ground chosen by the platform gets a label that can be read on it. */
export const getButtonLook = (
  kind: ButtonKind,
  theme: string,
  labelColor?: string,
  backgroundColor?: string,
): ButtonLook => {
  const look = looks[kind](theme);
  if (theme !== 'userChoice' || !backgroundColor) return labelColor ? { ...look, label: labelColor } : look;
  return { ground: backgroundColor, label: labelColor || ColorsHelper.readableOn(backgroundColor) };
};
