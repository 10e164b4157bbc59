import { type PropsWithChildren, useEffect, useState } from 'react';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t, toCapitals } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { SkeletonProps } from 'App/Skeleton/Skeleton.types';
import { setNetworkError } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { Step } from './useStep';

/** The notice of a lost connection belongs to the other stack; here a snackbar tells it, and the form stays. */
const useNetworkSnackbar = () => {
  const dispatch = useAppDispatch();
  const tell = useTell();
  const haveNetworkIssue = useAppSelector((state) => AppConfigReducerSelectors.getSlice(state).haveNetworkIssue);
  useEffect(() => {
    if (!haveNetworkIssue) return;
    dispatch(setNetworkError(false));
    // After what the lost requests say of it, which is less.
    tell(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'), { isError: true });
  }, [haveNetworkIssue, tell, dispatch]);
};

interface StepFrameProps extends Pick<SkeletonProps, 'backgroundColor' | 'offlineBannerType'> {
  step: Step;
  /** None for the welcome, which is not counted. */
  title?: string;
}

/** The frame of a mandatory step: its number, and the one way out, which the back key takes too. */
export const StepFrame = ({ step, title, children, ...look }: PropsWithChildren<StepFrameProps>) => {
  useNetworkSnackbar();
  const store = useAppStore();
  // The count has moved on while the screen still slides away.
  const [{ begin, end }] = useState(() => ({
    begin: SessionReducerSelectors.getCurrentNumberOfSteps(store.getState()),
    end: SessionReducerSelectors.getTotalNumberOfSteps(store.getState()),
  }));
  const header = title
    ? {
        title,
        subTitle: t('mobile.Step {{begin}} of {{end}}', { begin, end }),
        hasProgressBar: true,
        progressBarValue: end > 0 ? begin / end : 0,
      }
    : { isTransparent: true, enableShadow: false };
  return (
    <Skeleton
      type="Navigation"
      {...header}
      {...look}
      onHomePress={step.abort}
      actions={[
        { type: ToolbarActionType.SIMPLE_ACTION, label: toCapitals(t('standard._LOGOUT')), onPress: step.abort },
      ]}
    >
      {children}
    </Skeleton>
  );
};
