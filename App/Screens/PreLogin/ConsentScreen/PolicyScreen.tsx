import * as PolicyApi from 'App/Api/PolicyApi';
import { t } from 'App/I18n/i18n';
import { toPolicyFields, toPolicyRequest } from 'App/Mappers/Policy/fields';
import type { PolicyResponse } from 'App/Mappers/Policy/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { ConsentReader, type ConsentText } from '../shared/ConsentPage';
import { usePolicyFields } from '../shared/usePolicyFields';
import { useStep } from '../shared/useStep';
import { ConsentStep } from './ConsentStep';

const toText = ({ policyData: { header, body } }: PolicyResponse): ConsentText => ({
  title: t('standard.Privacy Policy'),
  header,
  body,
  testID: 'policy_content',
});

const PolicyStep = ({ policy }: { policy: PolicyResponse }) => {
  const step = useStep();
  const ticks = usePolicyFields(toPolicyFields(policy));
  const [accept, isSending] = useRequest(platformCall(PolicyApi.trackPolicy));
  return (
    <ConsentStep
      step={step}
      text={toText(policy)}
      ticks={ticks}
      name="privacy_policy"
      isSending={isSending}
      onAccept={(onError) => {
        accept(toPolicyRequest(policy, ticks.fields), { onSuccess: step.next, onError });
        trackUserActivity('BF_1_11_PP_acceptance_after_login');
      }}
    />
  );
};

export const PolicyScreen = ({ navigation, route: { params } }: ScreenProps<typeof Screen.POLICY>) =>
  params.isMandatoryScreen ? (
    <PolicyStep policy={params.policy} />
  ) : (
    <ConsentReader text={toText(params.policy)} onClose={navigation.goBack} />
  );
