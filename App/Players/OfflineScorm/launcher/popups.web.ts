import { leavePage } from './frames.web';

// Its ground and the side of its button tell it from the player's own toolbar above.
const BAR = `flex:none;display:flex;align-items:center;min-height:48px;background:#e8e8e8;color:#222;
font:600 16px/1.3 system-ui,sans-serif`;
const CLOSE =
  'flex:none;width:48px;height:48px;border:0;background:none;color:inherit;font:28px/1 system-ui,sans-serif';
const LAYER = 'position:fixed;inset:0;box-sizing:border-box;width:100%;height:100%;max-width:none;max-height:none;';

/** An empty frame over the chapter, in place of a window: a phone has only one. It closes as a window does. */
export const showPopup = (name: string, closeLabel: string): HTMLIFrameElement => {
  const layer = Object.assign(document.createElement('dialog'), { ariaLabel: document.title });
  layer.style.cssText = `${LAYER}display:flex;flex-direction:column;margin:0;border:0;padding:0;background:#fff`;
  const bar = document.createElement('div');
  bar.style.cssText = BAR;
  const button = Object.assign(document.createElement('button'), { textContent: '×', ariaLabel: closeLabel });
  button.style.cssText = CLOSE;
  const title = document.createElement('span');
  title.style.cssText = 'flex:1;padding-inline-start:16px';
  const frame = Object.assign(document.createElement('iframe'), { name, title: name, allow: 'autoplay; fullscreen' });
  frame.style.cssText = 'flex:1;width:100%;border:0';

  const close = () => layer.close();
  button.addEventListener('click', close);
  layer.addEventListener('close', () => {
    layer.style.display = 'none';
    frame.addEventListener('load', () => layer.remove());
    leavePage(frame);
  });
  frame.addEventListener('load', () => {
    const page = frame.contentDocument;
    if (!page?.defaultView) return;
    page.defaultView.close = close;
    title.textContent = page.title;
    frame.title = page.title || name;
  });
  bar.append(title, button);
  layer.append(bar, frame);
  document.body.append(layer);
  layer.showModal();
  return frame;
};
