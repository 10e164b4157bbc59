import type { SystemAlert as Contract, SystemAlertButton } from './types';

const DIALOG_STYLE =
  'box-sizing:border-box;max-width:min(368px,100vw - 32px);border:0;border-radius:16px;padding:24px;font:16px/1.5 system-ui,sans-serif;color:#1c2430;background:#fff';
const BUTTON_STYLE =
  'min-height:44px;padding:0 16px;border:0;border-radius:8px;background:none;font:600 16px system-ui,sans-serif;cursor:pointer';

const createElement = (tag: 'h2' | 'p' | 'button', text: string, style: string) => {
  const element = document.createElement(tag);
  element.textContent = text;
  element.style.cssText = style;
  return element;
};

export const SystemAlert: Contract = {
  show({ title, message, buttons }) {
    if (typeof document === 'undefined') return;
    const dialog = document.createElement('dialog');
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.style.cssText = DIALOG_STYLE;

    const row = document.createElement('div');
    row.style.cssText = 'display:flex;justify-content:flex-end;flex-wrap:wrap;gap:8px;margin-top:16px';
    row.append(
      ...buttons.map(({ text, style, onPress }: SystemAlertButton) => {
        const button = createElement(
          'button',
          text,
          `${BUTTON_STYLE};color:${style === 'destructive' ? '#b3261e' : '#0b57b7'}`,
        );
        button.addEventListener('click', () => {
          dialog.close();
          dialog.remove();
          onPress?.();
        });
        return button;
      }),
    );
    dialog.append(
      createElement('h2', title, 'margin:0 0 8px;font-size:18px'),
      createElement('p', message ?? '', 'margin:0'),
      row,
    );
    // Only its buttons close it, as on a phone.
    dialog.addEventListener('cancel', (event) => event.preventDefault());
    document.body.append(dialog);
    dialog.showModal();
  },
};
