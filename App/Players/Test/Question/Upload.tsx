import { useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { UploadFileHookComponent } from 'App/Components/Inputs/Uploader';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { quizUploadFile, quizUploadFileAbort } from 'App/Store/Quiz/actions';
import { QuizReducerSelectors } from 'App/Store/Quiz/selectors';
import { takesAnswers } from 'App/Store/Quiz/slice';
import { createUploadFilePlaceHolder } from 'App/Utils/Device/UploadFiles';

import type { KindProps } from './Kind.types';
import { getText } from './kinds';

/** A file as the answer. The slice makes its name the answer once it has arrived; one file travels at a time. */
export const Upload = ({ question: { id }, userStatus, onChange, control }: KindProps) => {
  const store = useAppStore();
  const running = useAppSelector((state) => QuizReducerSelectors.getSlice(state).uploadFile);
  const own = running?.id === id ? running : undefined;
  const name = getText(userStatus);
  const { isReadOnly } = control;
  const file = useMemo(() => {
    if (own || !name) return own;
    return createUploadFilePlaceHolder({ id, uri: name, status: isReadOnly ? 'SUBMITTED' : 'COMPLETED' });
  }, [own, id, name, isReadOnly]);

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  return (
    <View role="group" aria-label={control.name}>
      <UploadFileHookComponent
        id={id}
        file={file}
        error={control.error}
        disabled={control.disabled || isReadOnly || running !== own}
        shouldSaveToGallery
        onUpload={(upload, callbacks) => {
          // The picker may have been open while the time ran out.
          if (isShown.current && takesAnswers(QuizReducerSelectors.getSlice(store.getState())))
            store.dispatch(quizUploadFile(upload, callbacks));
          else callbacks.onError?.({ code: 0, errorCaught: undefined });
        }}
        onAbort={(upload) => {
          if (own) store.dispatch(quizUploadFileAbort(upload));
        }}
        onChangeValue={(_id, changed) => {
          if (!changed) onChange({ type: 'upload', answer: '' });
        }}
      />
    </View>
  );
};
