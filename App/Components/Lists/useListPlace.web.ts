import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Tells a list in the browser where it stands, whatever scrolls it: `follow` gets the element of the answered ref and
 * its distance from the top of the window, after each drawing and whenever it may have moved.
 */
export const useListPlace = (follow: (top: number, element: HTMLElement) => void) => {
  const box = useRef<View>(null);
  const measure = useEffectEvent(() => {
    const element: unknown = box.current;
    if (!(element instanceof HTMLElement)) return;
    const { top, width } = element.getBoundingClientRect();
    // Under another screen the page has no place at all.
    if (width > 0) follow(top, element);
  });

  // Once in a frame, even if there is time for more: the browser would lay all new rows out together.
  const frame = useRef(0);
  const measureInNextFrame = useEffectEvent(() => {
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(measure);
  });
  useEffect(() => {
    measureInNextFrame();
    return () => cancelAnimationFrame(frame.current);
  });
  useEffect(() => {
    // Scrolling doesn't bubble, but it can be watched on its way down to whatever scrolls.
    window.addEventListener('scroll', measureInNextFrame, { capture: true, passive: true });
    window.addEventListener('resize', measureInNextFrame);
    // A row may shrink, or what stands above the list, without any scrolling.
    const observers = [new ResizeObserver(measureInNextFrame), new IntersectionObserver(measureInNextFrame)];
    const element: unknown = box.current;
    if (element instanceof HTMLElement) for (const observer of observers) observer.observe(element);
    return () => {
      window.removeEventListener('scroll', measureInNextFrame, { capture: true });
      window.removeEventListener('resize', measureInNextFrame);
      for (const observer of observers) observer.disconnect();
    };
  }, []);
  return box;
};
