import { useEffect, useEffectEvent, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';

import { type Cue, readCues } from './captions';

const fetchCues = async (uri: string, signal: AbortSignal) => {
  const answer = await fetch(uri, { signal });
  if (!answer.ok) throw new Error(`The captions were refused with ${answer.status}`);
  return readCues(await answer.text());
};

/** The captions are fetched when they are first switched on; when that fails they go off again, with a message. */
export const useCaptions = (uri: string | undefined) => {
  const [isOn, setIsOn] = useState(false);
  const [cues, setCues] = useState<Cue[]>();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const fail = useEffectEvent(() => {
    setIsOn(false);
    showGenericErrorSnackbar();
  });

  useEffect(() => {
    if (!isOn || !uri || cues) return undefined;
    const request = new AbortController();
    fetchCues(uri, request.signal).then(setCues, () => request.signal.aborted || fail());
    return () => request.abort();
  }, [isOn, uri, cues]);

  return { isOn, cues: isOn ? cues : undefined, toggle: () => setIsOn(!isOn) };
};
