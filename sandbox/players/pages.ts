import { escapeText } from '../answers';

const STYLE = `
body { margin: 0; background: #fff; color: #17231f; font: 17px/1.55 system-ui, sans-serif; }
main { box-sizing: border-box; max-width: 680px; margin: 0 auto; padding: 24px 20px 48px; }
h1 { margin: 0 0 12px; font-size: 26px; line-height: 1.2; }
h2 { margin: 28px 0 4px; font-size: 19px; }
a { color: #1f6f5c; }
img { width: 100%; aspect-ratio: 16 / 9; object-fit: cover; border-radius: 12px; }
aside { margin: 20px 0; padding: 14px 16px; border-radius: 12px; background: #eaf4f0; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 10px 8px 10px 0; border-bottom: 1px solid #dde5e2; text-align: left; }
label { display: block; margin: 16px 0; font-weight: 600; }
input { box-sizing: border-box; display: block; width: 100%; margin-top: 4px; padding: 12px; border: 1px solid #76847f; border-radius: 8px; font: inherit; }
button { padding: 12px 24px; border: 0; border-radius: 8px; background: #1f6f5c; color: #fff; font: inherit; font-weight: 600; }`;

/** A plain page of content or of an outside site. */
export const drawPage = (title: string, body: string): string => `<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,"><title>${escapeText(title)}</title><style>${STYLE}</style></head>
<body><main><h1>${escapeText(title)}</h1>${body}</main></body></html>`;
