import { useEffect, useState } from 'react';

const HIDE_AFTER_MS = 5000;
export const FADE_IN_MS = 200;
export const FADE_OUT_MS = 800;

const HIDDEN = { isShown: false, fades: false };

/** What lies over a video: it comes with a tap, and goes with the next one or a while after its last use. */
export const useOverlay = (startsPaused: boolean) => {
  const [overlay, setOverlay] = useState({ isShown: true, fades: !startsPaused });
  // A video that starts by itself shows only its footer, so that its first seconds can be seen.
  const [hasCentre, setHasCentre] = useState(startsPaused);
  useEffect(() => {
    if (overlay.isShown && !overlay.fades) return undefined;
    const timer = overlay.isShown
      ? setTimeout(() => setOverlay(HIDDEN), HIDE_AFTER_MS)
      : setTimeout(() => setHasCentre(true), FADE_OUT_MS);
    return () => clearTimeout(timer);
  }, [overlay]);

  /** A control is in use: the overlay stays as it is, for another while or for good. */
  const keep = ({ fades }: { fades: boolean }) => setOverlay({ isShown: true, fades });
  const show = (how: { fades: boolean }) => {
    setHasCentre(true);
    keep(how);
  };
  const tap = (isPlaying: boolean) => (overlay.isShown && hasCentre ? setOverlay(HIDDEN) : show({ fades: isPlaying }));
  return { isShown: overlay.isShown, hasCentre, keep, show, tap };
};
