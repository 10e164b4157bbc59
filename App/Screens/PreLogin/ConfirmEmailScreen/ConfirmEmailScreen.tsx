import { useEffect, useState } from 'react';

import { confirmEmail } from 'App/Api/RegistrationApi';
import { Button } from 'App/Components/Buttons/Button';
import type { BlankSlateProps } from 'App/Components/Feedback/BlankSlate';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { visitorCall } from 'App/Store/core/platformCall';
import { getFailureTexts } from 'App/Store/StartUp/startFailure';
import { isClientError, isPassing } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { SlatePage } from '../shared/SlatePage';

type Outcome = 'confirmed' | 'expired' | 'unknown';

const getSlate = (outcome: Outcome, failures: readonly TaskFailure[]): BlankSlateProps => {
  if (outcome === 'confirmed') {
    return {
      type: 'lottie',
      file: 'WellDone',
      title: t('standard.Registration Completed'),
      subtitle: t(
        'standard.Your email address has been confirmed. All future notifications will be sent to this email address.',
      ),
    };
  }
  if (outcome === 'expired') {
    return {
      type: 'lottie',
      file: 'UrlNotFound',
      title: t('report.Your Link Has Expired'),
      // It serves once, and an earlier try may have used it.
      subtitle: failures.some(({ code }) => isPassing(code))
        ? t('mobile.Your registration may already have arrived, Check your email or try to sign in')
        : t(
            'mobile.Your email address could not be confirmed. Please contact your Administrator to activate your account.',
          ),
    };
  }
  const { title, message } = getFailureTexts(failures.at(-1)?.errorCaught);
  return { type: 'svg', svg: 'SomethingWrong', title, subtitle: message };
};

interface ResultProps {
  outcome: Outcome;
  failures: readonly TaskFailure[];
  onTryAgain: () => void;
  onClose: () => void;
}

const Result = ({ outcome, failures, onTryAgain, onClose }: ResultProps) => {
  const slate = getSlate(outcome, failures);
  useAnnouncement(slate.title ?? '');
  const Leave = outcome === 'unknown' ? Button.Text : Button.Raised;
  return (
    <SlatePage slate={slate}>
      {outcome === 'unknown' && (
        <Button.Raised fullWidth textStyle="uppercase" label={t('standard.Try again')} onPress={onTryAgain} />
      )}
      <Leave fullWidth textStyle="uppercase" label={t('mobile.Go to login page')} onPress={onClose} />
    </SlatePage>
  );
};

/** Where the link of the e-mail after a registration leads. Only the platform's own no makes a link an expired one. */
export const ConfirmEmailScreen = ({ navigation, route }: ScreenProps<typeof Screen.CONFIRM_EMAIL>) => {
  const { token } = route.params;
  const [send, status] = useLoad(visitorCall(confirmEmail));
  const [failures, setFailures] = useState<readonly TaskFailure[]>([]);
  const confirm = useSteady((sent: string) =>
    send(
      { token: sent },
      {
        onError: (failure) => setFailures((earlier) => [...earlier, failure]),
        onMaintenance: () => setFailures([]),
      },
    ),
  );
  useEffect(() => confirm(token), [confirm, token]);

  const failure = failures.at(-1);
  const failedOutcome = failure && isClientError(failure.code) ? 'expired' : 'unknown';
  return (
    <Skeleton type="Hidden" isTransparent safeAreaEnabledEdges={['top', 'bottom']} onHomePress={navigation.goBack}>
      {status === 'loading' ? (
        <Spinner backgroundColor="transparent" />
      ) : (
        <Result
          outcome={status === 'ready' ? 'confirmed' : failedOutcome}
          failures={failures}
          onTryAgain={() => confirm(token)}
          onClose={navigation.goBack}
        />
      )}
    </Skeleton>
  );
};
