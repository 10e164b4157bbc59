const wave = 'M6 30c7-9 14-9 21 0s14 9 21 0';

/** The logo without its name, for round and square places. */
export const mark = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 54 54" width="216" height="216">
<rect width="54" height="54" fill="#1F6F5C"/>
<g fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" transform="translate(8 6) scale(.7)"><path d="${wave}" transform="translate(0 -8)"/><path d="${wave}" transform="translate(0 6)" opacity=".6"/></g>
</svg>`;

export const logo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 206 64" width="206" height="64">
<rect x="0" y="5" width="54" height="54" rx="16" fill="#1F6F5C"/>
<g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"><path d="${wave}" transform="translate(0 -5)"/><path d="${wave}" transform="translate(0 9)" opacity=".6"/></g>
<text x="70" y="43" font-family="Avenir Next, Segoe UI, Helvetica, Arial, sans-serif" font-size="34" font-weight="600" textLength="134" lengthAdjust="spacingAndGlyphs" fill="#17231F">Tidewell</text>
</svg>`;

/** Behind the login form: hills in the morning, light enough for dark text. */
export const signInGround = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 1600" width="1000" height="1600" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#F3F7F4"/><stop offset=".7" stop-color="#E3EFE9"/><stop offset="1" stop-color="#CFE3D9"/></linearGradient></defs>
<rect width="1000" height="1600" fill="url(#s)"/>
<circle cx="760" cy="1010" r="110" fill="#FBEFD5"/>
<path d="M0 1150c180-120 330-70 520-20s300-90 480-40v510H0z" fill="#BFDCCF"/>
<path d="M0 1280c220-90 380 40 560 0s260-110 440-50v370H0z" fill="#97C4B1"/>
<path d="M0 1430c200-70 420 50 620-10s260-50 380-20v200H0z" fill="#6BA690"/>
</svg>`;
