import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { ClassroomSessionDate, EventRecording } from 'App/Mappers/Course/sessionRecords';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { getIltEventWatchRecording } from 'App/Store/Course/actions';
import { findVideoService } from 'App/Utils/Urls/VideoServices';

/** The kind of player that shows it; nothing when none can. */
const getRecordingType = ({ type, url }: EventRecording): string | undefined => {
  if (!url) return undefined;
  if (type === 'link') return findVideoService(url) ?? type;
  return type === 'video' ? type : undefined;
};

/** Fetches the recording ahead, silently. The function that it gives plays it: at once, or when it has come. */
export const useRecording = (event: ClassroomSessionDate, isOffered: boolean) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [send] = useRequest(getIltEventWatchRecording);
  const fetched = useRef<EventRecording>(undefined);
  const isWanted = useRef(false);

  const answer = (recording?: EventRecording) => {
    const type = recording && getRecordingType(recording);
    fetched.current = type ? recording : undefined;
    const isAwaited = isWanted.current && navigation.isFocused();
    isWanted.current = false;
    if (!isAwaited) return;
    if (!type) return showGenericErrorSnackbar();
    navigation.navigate(Screen.INFORMAL_CONTENT_PLAYER, {
      transition: MODAL_TRANSITION,
      initialItemIndex: 0,
      item: { id: '', type, title: event.name, info: '', sources: [{ uri: recording.url }], hideThumbnails: true },
    });
  };
  const ask = () => send(event.id, { onSuccess: answer, onError: () => answer() });

  const askAhead = useEffectEvent(ask);
  useEffect(() => {
    if (isOffered) askAhead();
  }, [isOffered]);

  return () => {
    isWanted.current = true;
    if (fetched.current) answer(fetched.current);
    else ask();
  };
};
