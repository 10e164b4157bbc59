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

/** Behind the login form: a morning over hills, with its horizon in the middle, which phones and tablets both show. */
export const signInGround = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 1600" width="1000" height="1600" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#F3F7F4"/><stop offset=".6" stop-color="#DCEBE4"/></linearGradient></defs>
<rect width="1000" height="1600" fill="url(#s)"/>
<circle cx="740" cy="760" r="180" fill="#FBEFD5" opacity=".5"/>
<circle cx="740" cy="760" r="100" fill="#F8E2B4"/>
<path d="M0 850c180-120 330-70 520-20s300-90 480-40v810H0z" fill="#BFDCCF"/>
<path d="M0 960c220-90 380 40 560 0s260-110 440-50v690H0z" fill="#97C4B1"/>
<path d="M0 1110c200-70 420 50 620-10s260-50 380-20v520H0z" fill="#6BA690"/>
</svg>`;
