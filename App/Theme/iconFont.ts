/** The font of App/Assets/fonts, built into the app by `expo-font` in app.config.ts: there from the first frame on. */
export const iconFontFamily = 'ZelmoIcons';
