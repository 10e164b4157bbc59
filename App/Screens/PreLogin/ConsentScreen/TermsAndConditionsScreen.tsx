import { useEffect } from 'react';

import { t } from 'App/I18n/i18n';
import { toTermsFields } from 'App/Mappers/Policy/fields';
import { toTermsAndConditionsRequest } from 'App/Mappers/TermsAndConditions/mappers';
import type { TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { trackTermsAndConditions } from 'App/Store/TermsAndConditions/actions';

import { ConsentReader, type ConsentText } from '../shared/ConsentPage';
import { usePolicyFields } from '../shared/usePolicyFields';
import { useStep } from '../shared/useStep';
import { ConsentStep } from './ConsentStep';

const toText = ({ body }: TermsAndConditionsResponse): ConsentText => ({
  title: t('standard.Terms & Conditions'),
  body,
  testID: 'termsAndCondition_content',
});

/** The learner's record decides: the step is done once it names no terms, and shows those that it names. */
const TermsStep = ({ first }: { first: TermsAndConditionsResponse }) => {
  const step = useStep();
  const due = useAppSelector(SessionReducerSelectors.getNeedTermsAndConditionsAccept);
  const terms = due?.termsAndConditionsResponse ?? first;
  const ticks = usePolicyFields(toTermsFields(terms));
  const [accept, isSending] = useRequest(trackTermsAndConditions);

  const { next } = step;
  const isDone = due?.needUpdate === false;
  useEffect(() => {
    if (isDone) next();
  }, [isDone, next]);

  return (
    <ConsentStep
      step={step}
      text={toText(terms)}
      ticks={ticks}
      name="terms_and_condition"
      isSending={isSending}
      onAccept={(onError) => accept(toTermsAndConditionsRequest(terms.id), { onSuccess: ticks.reset, onError })}
    />
  );
};

export const TermsAndConditionsScreen = ({
  navigation,
  route: { params },
}: ScreenProps<typeof Screen.TERMS_AND_CONDITIONS>) =>
  params.isMandatoryScreen ? (
    <TermsStep first={params.termsAndConditions} />
  ) : (
    <ConsentReader text={toText(params.termsAndConditions)} onClose={navigation.goBack} />
  );
