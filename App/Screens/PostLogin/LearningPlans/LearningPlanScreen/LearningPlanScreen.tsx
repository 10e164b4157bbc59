import { useEffect, useEffectEvent, useRef } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { downloadLearningPlanCertificate } from 'App/Store/LearningPlan/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { LearningPlanView } from './LearningPlanView';
import { hasStatus } from './planRules';
import { useCoursePress } from './useCoursePress';
import { type LearningPlanScreenProps, usePlanRequests } from './usePlanRequests';

const TOP_EDGE = ['top'] as const;

/** Runs `action` the first time that `isDue` holds. */
const useOnce = (isDue: boolean, action: () => void) => {
  const isDone = useRef(false);
  const run = useEffectEvent(action);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    run();
  }, [isDue]);
};

const usePurchaseNotice = (plan: LearningPlan | undefined) => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const isEcommerceActive = useAppSelector(AppConfigReducerSelectors.isEcommerceActive);
  useOnce(isEcommerceActive && hasStatus(plan, EnterStatus.BUY), () =>
    showModalDialog({
      type: 'default',
      title: t('mobile.Purchasing not available on mobile app'),
      content: t(
        'mobile.You cannot purchase on your mobile app yet, Please purchase learning plans from the desktop version of your platform, Thank you!',
      ),
      dismissable: true,
      buttons: [{ type: 'text', theme: 'alert', text: t('app5813.Got it'), action: () => hideModalDialog() }],
    }),
  );
};

const Plan = (screen: LearningPlanScreenProps) => {
  const { navigation, route } = screen;
  const { plan, isBusy, pageStatus, reload, onWillFocus, enroll, leave } = usePlanRequests(screen);
  const { onLinkPress } = useTextLinks();
  const onPressCourse = useCoursePress(navigation, plan, onLinkPress);
  const [downloadCertificate, isLoadingCertificate] = useRequest(downloadLearningPlanCertificate);
  usePurchaseNotice(plan);

  const { courseId, loId, sessionId } = route.params;
  useOnce(
    plan !== undefined,
    () => courseId && navigation.navigate(Screen.COURSE_SCREEN, { courseId, loId, sessionId }),
  );

  const showCertificate = (uri: string) => {
    const title = t('mobile.Certificate of attendance');
    if (navigation.isFocused())
      navigation.navigate(Screen.PDF_PLAYER_SCREEN, { transition: MODAL_TRANSITION, source: { uri }, title });
  };

  return (
    <Skeleton
      // An open plan has a bar of its own, over its picture.
      type={plan ? 'Hidden' : 'Navigation'}
      title={t('standard.Learning Plan')}
      homeIcon="arrow-left"
      isTransparent
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaDisabledEdges={plan ? TOP_EDGE : undefined}
      offlineBannerType="Interactable"
      onWillFocus={onWillFocus}
      onHomePress={leave}
    >
      {plan ? (
        <LearningPlanView
          plan={plan}
          isBusy={isBusy}
          isLoadingCertificate={isLoadingCertificate}
          onViewCertificate={(url) => downloadCertificate(url, { onSuccess: showCertificate })}
          onPressCourse={onPressCourse}
          onPressEnroll={enroll}
          onLinkPress={onLinkPress}
          onBackAction={leave}
        />
      ) : (
        <LoadState isEmpty status={pageStatus} onTryAgain={reload} />
      )}
    </Skeleton>
  );
};

/** A learning plan with its courses. Another id is another visit. */
export const LearningPlanScreen = (screen: LearningPlanScreenProps) => (
  <Plan key={screen.route.params.learningPlanId} {...screen} />
);
