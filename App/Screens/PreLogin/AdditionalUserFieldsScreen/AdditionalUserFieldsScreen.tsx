import { useEffect, useState } from 'react';

import { register } from 'App/Api/RegistrationApi';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { t } from 'App/I18n/i18n';
import type { AdditionalField } from 'App/Mappers/Registration/records';
import type { FieldsStep, RegistrationStep, ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { visitorCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { getAdditionalFields, setAdditionalFields } from 'App/Store/Registration/actions';
import { RegistrationReducerSelectors } from 'App/Store/Registration/selectors';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { FormInputLoader } from '../shared/FormInputLoader';
import { StepFrame } from '../shared/StepFrame';
import { type Step, useStep } from '../shared/useStep';
import { AdditionalFieldsView } from './AdditionalFieldsView';
import { getRecordedEntries, getStepFields, toUpdate } from './userFields';
import { useUserFields } from './useUserFields';

/** The second page of a registration, which sends it. The first page deals with the answer. */
const RegistrationPage = ({ params, onBack }: { params: RegistrationStep; onBack: () => void }) => {
  const fields = useAppSelector(RegistrationReducerSelectors.getAdditionalFields);
  const form = useUserFields({ fields, first: params.entries, onChange: params.keepEntries });
  const [send, isSending] = useRequest(visitorCall(register));
  const onPress = () => {
    const userFields = form.collect();
    if (!userFields) return;
    trackUserActivity('BF_1_10_Self_registration_with_PP');
    send({ ...params.registrationRequest, userFields }, params.registrationStepCallback);
  };
  return (
    <Skeleton
      type="Navigation"
      title={t('standard.Additional Fields')}
      homeIcon="arrow-left"
      // Nobody would hear that the account has been made.
      onHomePress={isSending ? () => undefined : onBack}
      offlineBannerType="BottomBanner"
    >
      <AdditionalFieldsView
        form={form}
        introduction={t('mobile.Fill in the additional fields to complete your profile')}
        fields={fields}
        button={{ label: t('standard._REGISTER'), onPress }}
        isBusy={isSending}
      />
    </Skeleton>
  );
};

const StepForm = ({ step, fields }: { step: Step; fields: readonly AdditionalField[] }) => {
  const email = useAppSelector(SessionReducerSelectors.getUserEmail) ?? '';
  const [recorded] = useState(() => getRecordedEntries(fields));
  const form = useUserFields({ fields, first: recorded, onStuck: step.abort });
  const [save, isSaving] = useRequest(setAdditionalFields);
  const onPress = () => {
    const entries = form.collect();
    if (entries) save(toUpdate(entries, email), { onSuccess: step.next });
  };
  return (
    <AdditionalFieldsView
      form={form}
      introduction={t('mobile.Fill in the new additional fields to complete your profile')}
      fields={fields.filter(({ fieldId }) => !recorded.values[fieldId])}
      filledFields={fields.filter(({ fieldId }) => recorded.values[fieldId])}
      button={{ label: t('standard._CONTINUE'), testID: 'welcome-button-continue', onPress }}
      isBusy={isSaving || step.isOver}
    />
  );
};

/** The mandatory step in which a learner fills in what the platform misses. */
const StepPage = ({ params }: { params: FieldsStep }) => {
  const step = useStep();
  const platformFields = useAppSelector(RegistrationReducerSelectors.getAdditionalFields);
  const [load, status] = useLoad(getAdditionalFields);
  const { fieldsMandatory } = params;
  useEffect(() => {
    if (fieldsMandatory) load();
  }, [fieldsMandatory, load]);
  return (
    <StepFrame step={step} title={t('salesforce.New Additional Fields')} offlineBannerType="BottomBanner">
      <LoadState
        status={status}
        isEmpty={fieldsMandatory && status !== 'ready'}
        outline={<FormInputLoader />}
        onTryAgain={load}
      >
        <StepForm step={step} fields={getStepFields(params, platformFields)} />
      </LoadState>
    </StepFrame>
  );
};

export const AdditionalUserFieldsScreen = ({
  navigation,
  route: { params },
}: ScreenProps<typeof Screen.ADDITIONAL_USER_FIELDS>) =>
  params.registrationStep ? (
    <RegistrationPage params={params} onBack={navigation.goBack} />
  ) : (
    <StepPage params={params} />
  );
