/** The font is built into the app. */
export const loadMenuIconFont = (): string => 'ZelmoMenuIcons';
