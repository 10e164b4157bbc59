import { BLACK, WHITE, isDark, mix, reads, shadeThatReads, toGrounds, toHex, toRgb, type Rgb } from './colorMath';

/** The colours that a platform chooses. */
export interface BrandColors {
  backgroundNav: string;
  iconsNav: string;
  titleNav: string;
  backgroundButton: string;
  textButton: string;
  accent: string;
  unselected: string;
  mainText: string;
  secondaryText: string;
  borderLines: string;
  background: string;
}

export const builtInBrand: BrandColors = {
  backgroundNav: '#ffffff',
  iconsNav: '#0068d9',
  titleNav: '#172033',
  backgroundButton: '#0068d9',
  textButton: '#ffffff',
  accent: '#0068d9',
  unselected: '#5c687c',
  mainText: '#172033',
  secondaryText: '#56627a',
  borderLines: '#dde3ec',
  background: '#f4f6fa',
};

const INK: Rgb = [23, 32, 51];
const NIGHT: Rgb = [16, 23, 37];
const PAPER: Rgb = [244, 246, 250];
const SLATE: Rgb = [38, 48, 68];
const RED: Rgb = [207, 0, 15];
const GREEN: Rgb = [0, 135, 103];
const AMBER: Rgb = [255, 199, 79];
const GOLD: Rgb = [214, 137, 0];
const BRONZE: Rgb = [143, 84, 0];

/** Contrast that WCAG AA asks of text, and of icons and the outlines of controls. */
const TEXT_CONTRAST = 4.5;
export const GRAPHIC_CONTRAST = 3;

const rgb = (color: string, fallback: string): Rgb => toRgb(color) ?? toRgb(fallback) ?? BLACK;

/**
 * Every colour of the client, worked out from the brand colours. A brand colour is used as it was chosen wherever it is
 * a ground; where it is text or an icon it keeps its hue and moves only as far as it must to be read.
 */
export const makePalette = (brand: BrandColors) => {
  const color = (name: keyof BrandColors): Rgb => rgb(brand[name], builtInBrand[name]);
  const accent = color('accent');
  const background = color('background');
  const header = color('backgroundNav');

  // A dark screen ground turns the surfaces dark too, so that one text colour reads on all of them.
  const dark = isDark(background);
  const midTone = dark && !reads(WHITE, toGrounds(background), 12);
  const raise = (amount: number): Rgb => {
    if (!dark) return WHITE;
    return midTone ? mix(background, BLACK, 0.35 - amount) : mix(background, WHITE, amount);
  };
  const surface = raise(0.05);
  const card = raise(0.08);
  const subtle = dark ? mix(surface, WHITE, midTone ? 0.04 : 0.08) : mix(PAPER, INK, 0.035);
  const selected = dark ? mix(surface, accent, 0.14) : mix(mix(WHITE, INK, 0.03), accent, 0.06);
  const plainGrounds = [background, surface, card, subtle, selected];

  const tint = (hue: Rgb, amount = 0.1): Rgb => mix(surface, hue, dark ? amount + 0.06 : amount);
  // From a visible shade: the tint of a very pale accent would be no tint at all.
  const accentSoft = tint(shadeThatReads(accent, toGrounds(...plainGrounds), GRAPHIC_CONTRAST));
  const successSoft = tint(GREEN);
  const errorSoft = tint(RED, 0.08);
  const alertSoft = tint(AMBER, dark ? 0.04 : 0.24);
  const grounds = toGrounds(...plainGrounds, accentSoft, successSoft, errorSoft, alertSoft);
  const behind = toGrounds(background, surface);
  const headerGround = toGrounds(header);
  const white = toGrounds(WHITE);

  const text = (hue: Rgb): Rgb => shadeThatReads(hue, grounds, TEXT_CONTRAST);
  const graphic = (hue: Rgb): Rgb => shadeThatReads(hue, grounds, GRAPHIC_CONTRAST);
  const ink = (chosen: Rgb, fallback: Rgb): Rgb => (reads(chosen, grounds, TEXT_CONTRAST) ? chosen : text(fallback));
  const primary = ink(color('mainText'), dark ? PAPER : INK);
  const secondary = ink(color('secondaryText'), mix(primary, surface, 0.3));
  const accentText = text(accent);
  /** A ground for white text. */
  const strong = (hue: Rgb): Rgb => {
    const ground = shadeThatReads(hue, white, TEXT_CONTRAST);
    return reads(ground, toGrounds(background), 1.2) ? ground : mix(ground, BLACK, 0.35);
  };
  /** A ground that stands out from what lies behind it. */
  const visible = (hue: Rgb, ratio = 1.25): Rgb => shadeThatReads(hue, behind, ratio);
  const onHeader = (hue: Rgb, ratio = TEXT_CONTRAST): Rgb => shadeThatReads(hue, headerGround, ratio);

  // White text on a slightly too light button: a darker button keeps what was asked for, black text would not.
  const buttonText = color('textButton');
  const chosenButton = visible(color('backgroundButton'));
  const firmButton = mix(chosenButton, isDark(buttonText) ? WHITE : BLACK, 0.1);
  const button =
    !reads(buttonText, toGrounds(chosenButton), TEXT_CONTRAST) &&
    reads(buttonText, toGrounds(firmButton), TEXT_CONTRAST)
      ? firmButton
      : chosenButton;

  const headerTitle = onHeader(color('titleNav'));
  const navIcon = color('iconsNav');
  // Lines that suit white cards glare on dark ones; lines that suit the darkest screen vanish there.
  const line = color('borderLines');
  const lineSuits =
    !dark || (reads(line, toGrounds(surface, card), 1.2) && !reads(line, toGrounds(surface), GRAPHIC_CONTRAST));
  const border = lineSuits ? line : mix(surface, WHITE, 0.16);
  const control = graphic(dark ? mix(surface, WHITE, 0.45) : [125, 137, 156]);

  const colors = {
    // Grounds. `typography_primary`, `typography_secondary` and the other text colours read on each of them.
    color_layout_background: background,
    color_layout_surface: surface,
    color_dialog_background_light: card,
    color_layout_subtle: subtle,
    color_interaction_hover_dark: selected,
    color_accent_soft: accentSoft,
    color_semantic_success_soft: successSoft,
    color_semantic_error_soft: errorSoft,
    color_semantic_alert_soft: alertSoft,

    // Grounds for `typography_negative` and `icon_negative`, whatever the brand.
    color_dialog_background_dark: SLATE,
    color_layout_overlay_dark: NIGHT,
    color_layout_contrast: [28, 37, 55] as Rgb,
    color_avatar_background_accent: strong(accent),
    color_avatar_background_dark: [71, 84, 107] as Rgb,
    color_border_accent_secondary: strong(accent),
    color_semantic_error_default: RED,
    color_semantic_success: GREEN,

    color_layout_overlay_light: surface,

    // Text
    color_typography_primary: primary,
    color_typography_secondary: secondary,
    color_typography_accent: accentText,
    color_typography_error: text(RED),
    color_typography_success: text(GREEN),
    color_typography_alert: text(BRONZE),
    color_typography_negative: WHITE,
    /** For links and actions on dark grounds. */
    color_typography_accent_negative: shadeThatReads(accent, toGrounds(SLATE), TEXT_CONTRAST),

    // Accent
    color_accent_primary: accentText,
    color_accent_secondary: text(mix(accent, [92, 104, 124], 0.45)),
    color_accent_tertiary: text(GREEN),
    color_illustration_primary: visible(accent, 1.8),

    // Header
    color_header_background_default: header,
    color_header_title: headerTitle,
    color_header_icon: onHeader(navIcon, GRAPHIC_CONTRAST),
    color_header_accent: onHeader(navIcon),
    /** The dot that says there is something new. */
    color_header_badge: onHeader(RED, GRAPHIC_CONTRAST),
    /** Unselected tabs and subtitles: as quiet as the ground allows. */
    color_header_typography_muted: onHeader(mix(headerTitle, header, 0.35)),

    // Icons
    color_icon_accent_secondary: reads(navIcon, grounds, GRAPHIC_CONTRAST) ? navIcon : graphic(accent),
    color_icon_neutral: graphic(color('unselected')),
    color_icon_negative: WHITE,
    color_icon_dark: INK,
    color_icon_success: text(GREEN),
    color_icon_error: text(RED),
    color_icon_alert: graphic(GOLD),
    color_icon_rating: graphic(GOLD),
    /** Within an outline of `icon_rating`. */
    color_icon_rating_filling: AMBER,

    // Borders
    color_border_neutral: border,
    /** Outlines of fields, boxes and radio marks. */
    color_border_control: control,

    // Buttons
    color_button_background_primary: button,
    color_button_label_primary: reads(buttonText, toGrounds(button), TEXT_CONTRAST)
      ? buttonText
      : isDark(button)
        ? WHITE
        : BLACK,
    color_button_label_accent_secondary: text(button),
    color_button_label_negative: WHITE,

    // Choices, chips, badges, avatars
    color_choice_knob_active: graphic(accent),
    /** Tick or knob on `accent_primary`. */
    color_choice_mark: isDark(accentText) ? WHITE : BLACK,
    color_chip_background_accent: graphic(accent),
    color_chip_background_light: border,
    color_avatar_background_light: subtle,
    color_avatar_background_superlight: subtle,
    color_semantic_alert: AMBER,

    // Loading
    color_loading_accent: graphic(accent),
    color_loading_neutral: border,
    color_shimmer_highlight: dark ? mix(surface, WHITE, 0.18) : ([207, 207, 207] as Rgb),
  };
  return Object.fromEntries(Object.entries(colors).map(([name, value]) => [name, toHex(value)])) as Record<
    keyof typeof colors,
    string
  >;
};
