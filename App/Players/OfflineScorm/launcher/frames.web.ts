/** The windows inside of `outer`, however deep, but for those of other sites. */
export const getFrames = (outer: Window): Window[] =>
  Array.from({ length: outer.length }, (_, index) => outer[index]).flatMap((frame) => {
    try {
      return frame?.document ? [frame].concat(getFrames(frame)) : [];
    } catch {
      return [];
    }
  });

/** Hands over each page of each frame that the content has or will make. */
export const followPages = (meet: (frame: Window) => void) => {
  const known = new WeakSet<Document>();
  const look = () => {
    for (const frame of getFrames(window)) {
      if (known.has(frame.document)) continue;
      known.add(frame.document);
      frame.document.addEventListener('load', look, true);
      meet(frame);
    }
  };
  document.addEventListener('load', look, true);
  look();
};

/** Also by an element of a frame that is out of reach. */
export const hasFrame = (name: string) =>
  [window, ...getFrames(window)].some(
    (frame) => frame.name === name || frame.document.querySelector(`:is(iframe, frame)[name="${CSS.escape(name)}"]`),
  );

/** Much content says its last words only as its page goes. */
export const leavePage = (element: HTMLIFrameElement) => {
  const page = element.contentDocument?.defaultView;
  // iOS never sends this event by itself.
  if (page && location.search.includes('launch_type_mobile=mobile_ios'))
    for (const frame of [page, ...getFrames(page)]) frame.dispatchEvent(new Event('beforeunload'));
  // An entry in the browser's history would cost a press of "Back".
  element.contentWindow?.location.replace('about:blank');
};
