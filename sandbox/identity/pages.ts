import { escapeText, html, type Reply } from '../answers';
import type { Provider } from './data';

const style = (color: string) => `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #F4F5F7; color: #1B1F24; font: 16px/1.5 system-ui, sans-serif; }
  main { width: min(400px, calc(100vw - 32px)); padding: 32px; background: #FFF; border-radius: 16px; box-shadow: 0 8px 32px #1B1F2414; }
  h1 { margin: 0; font-size: 24px; line-height: 32px; }
  p { margin: 4px 0 24px; color: #57606A; }
  label { display: block; margin-bottom: 16px; font-size: 14px; font-weight: 600; }
  input { display: block; width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid #8C959F; border-radius: 8px; font: inherit; }
  input:focus-visible, button:focus-visible { outline: 3px solid ${color}66; outline-offset: 1px; }
  button { width: 100%; height: 48px; border: 0; border-radius: 8px; background: ${color}; color: #FFF; font: inherit; font-weight: 600; cursor: pointer; }
  button[value=cancel] { margin-top: 8px; background: none; color: ${color}; }
  [role=alert] { margin: -8px 0 16px; color: #B42318; }`;

const page = (title: string, color: string, content: string, status = 200) =>
  html(
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title><style>${style(color)}</style></head><body><main>${content}</main></body></html>`,
    status,
  );

/** The form posts to the address it stands at, so that the request's own parameters come along. */
export const signInPage = ({ title, color, isolates }: Provider, { username = '', error = '' } = {}): Reply => {
  const form = page(
    `Sign in – ${title}`,
    color,
    `<h1>${escapeText(title)}</h1><p>Sign in to continue to Tidewell Academy</p>
<form method="post">
<label>User name or e-mail<input name="username" value="${escapeText(username)}" autocomplete="username" autocapitalize="none" autofocus></label>
<label>Password<input name="password" type="password" autocomplete="current-password"></label>
${error && `<div role="alert">${escapeText(error)}</div>`}
<button name="action" value="sign-in">Sign in</button>
<button name="action" value="cancel">Cancel</button>
</form>`,
    error ? 401 : 200,
  );
  const isolation = isolates && { 'Cross-Origin-Opener-Policy': 'same-origin' };
  return Object.assign(form, { headers: { ...form.headers, ...isolation } });
};

export const messagePage = (title: string, text: string, status = 200): Reply =>
  page(title, '#1F6F5C', `<h1>${escapeText(title)}</h1><p>${escapeText(text)}</p>`, status);
