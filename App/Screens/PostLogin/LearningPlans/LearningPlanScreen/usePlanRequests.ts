import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRecordHold } from 'App/Requests/useRecordHold';
import { useRecordRead } from 'App/Requests/useRecordRead';
import type { ToReason } from 'App/Requests/useRefusal';
import { useLeave } from 'App/Skeleton/useLeave';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { enrollToLp, getLearningPlan, type PlanChange, resetLearningPlanReducer } from 'App/Store/LearningPlan/actions';
import { LearningPlanReducerSelectors as Selectors } from 'App/Store/LearningPlan/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useQuestions } from '../../Courses/shared/useQuestions';
import { hasStatus } from './planRules';

const toReason: ToReason = ({ code }) =>
  code === ErrorCodes.FORBIDDEN_ERROR ? t('mobile.Whoops, there is nothing here') : undefined;

export type LearningPlanScreenProps = ScreenProps<typeof Screen.LEARNING_PLAN>;

/** Reads the plan whenever the screen comes into view, enrols in it, and forgets it when the screen is gone. */
export const usePlanRequests = ({ navigation, route }: LearningPlanScreenProps) => {
  const { learningPlanId } = route.params;
  const key = { learningPlanId };
  const store = useAppStore();
  const { hideSnackbar } = useSnackbarContext();
  const tell = useTell();
  const plan = useAppSelector((state) => Selectors.getLearningPlan(state, key));
  const isBusy = useAppSelector((state) => Selectors.getSendingRequest(state, key));
  const askAndSend = useQuestions();

  useRecordHold(resetLearningPlanReducer, learningPlanId);

  const goBack = useLeave();
  const leave = useSteady(() => {
    goBack();
    hideSnackbar();
  });
  const { load, onError, pageStatus } = useRecordRead(getLearningPlan, { record: plan, leave, toReason });

  const onSuccess = ({ oldLp, newLp }: PlanChange) => {
    if (hasStatus(oldLp, EnterStatus.ENROLL) && hasStatus(newLp, EnterStatus.PLAY))
      tell(t('mobile.You have been enrolled successfully'));
  };
  const reload = () => load(learningPlanId, { onSuccess });
  // An enrolment counts as under way until the read that follows it has ended.
  const isUnderWay = () => Selectors.getSendingRequest(store.getState(), key);

  const onWillFocus = () => {
    trackUserActivity('BF_3_5_LP_player');
    if (!isUnderWay()) reload();
  };

  const onEnrolError = (failure: TaskFailure) => {
    const { code, message = t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') } = failure;
    // The plan itself is closed to the learner. Whoever is still in the form reads that on the way back.
    if (code === ErrorCodes.FORBIDDEN_ERROR && navigation.isFocused()) onError(failure);
    else tell(message, { isError: true });
  };
  const enroll = () =>
    askAndSend(Selectors.getAdditionalEnrollmentFields(store.getState(), key), (answers) =>
      enrollToLp(learningPlanId, { onSuccess, onError: onEnrolError }, answers),
    );

  return { plan, isBusy, pageStatus: isBusy ? 'loading' : pageStatus, reload, onWillFocus, enroll, leave } as const;
};
