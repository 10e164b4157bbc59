/** Screen readers notice a change only in a region that was there, and empty, a moment before. */
const PAUSE = 150;

let region: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** Several may come at once, such as the errors of a form. */
let waiting: string[] = [];

/** Beside the client's own views, which fall silent under an overlay; in a shadow, so that it is no text of the page. */
const createRegion = () => {
  const host = document.body.appendChild(document.createElement('div'));
  host.style.cssText = 'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  const status = host.attachShadow({ mode: 'closed' }).appendChild(document.createElement('div'));
  status.setAttribute('role', 'status');
  return status;
};

export const announce = (text: string) => {
  const status = (region ??= createRegion());
  status.textContent = '';
  waiting.push(text);
  clearTimeout(timer);
  timer = setTimeout(() => {
    status.textContent = [...new Set(waiting)].join('\n');
    waiting = [];
  }, PAUSE);
};
