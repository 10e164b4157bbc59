import { useEffect, useMemo, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { keepSession } from 'App/Offline/Progress/sessions';
import type { CoursePlayerProps } from 'App/Players/shared/CoursePlayer';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { offlineTrackingLo, trackLo } from 'App/Store/LearningObject/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

export type Reports = Pick<CoursePlayerProps, 'trackLo' | 'onTrackDB'>;

/** Tells the learner that progress is lost; once, since a full disk fails every report. */
const useWarning = () => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [warn] = useState(() => {
    let hasWarned = false;
    return () => {
      if (!hasWarned) showGenericErrorSnackbar();
      hasWarned = true;
    };
  });
  return warn;
};

/** How one object's player reports progress. In offline mode the time for which it is open is noted too. */
export const useReports = ({ id, courseId }: LoItem): Reports => {
  const store = useAppStore();
  const warn = useWarning();
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  // The last report may come when the session has ended.
  const [learner] = useState(() => ({
    originalDomain: AppConfigReducerSelectors.getOriginalDomain(store.getState()) ?? '',
    userId: SessionReducerSelectors.getLoggedUserId(store.getState()) ?? '',
  }));

  useEffect(() => {
    if (!isOfflineMode) return undefined;
    let close: () => void;
    const closed = new Promise<void>((resolve) => (close = resolve));
    keepSession({ ...learner, courseId }, id, closed).catch(warn);
    return () => close();
  }, [isOfflineMode, learner, courseId, id, warn]);

  return useMemo(
    () => ({
      trackLo(report, callbacks) {
        if (AppConfigReducerSelectors.isOfflineMode(store.getState())) return;
        // A lost place is no loss, a lost end is.
        const onError = report.status === LOStatus.COMPLETED ? warn : undefined;
        store.dispatch(trackLo({ ...report, courseId, loId: id, isLasting: true }, { onError, ...callbacks }));
      },
      onTrackDB: (report, callbacks) =>
        void store.dispatch(
          offlineTrackingLo({ ...learner, id, courseId }, report, {
            ...callbacks,
            onError(failure) {
              warn();
              callbacks?.onError?.(failure);
            },
          }),
        ),
    }),
    [store, learner, warn, id, courseId],
  );
};
