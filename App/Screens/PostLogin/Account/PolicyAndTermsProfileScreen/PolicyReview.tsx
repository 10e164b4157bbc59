import { useState } from 'react';

import { getTrackPolicyProfile } from 'App/Api/PolicyApi';
import { Dialog } from 'App/Components/Overlays/ModalDialog/Dialog';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { toPolicyFields, toSetTrackPolicyProfileRequest } from 'App/Mappers/Policy/fields';
import type { PolicyProfile } from 'App/Mappers/Policy/records';
import { useRequest } from 'App/Requests/useRequest';
import { Privacy } from 'App/Screens/PreLogin/shared/Privacy';
import { usePolicyFields } from 'App/Screens/PreLogin/shared/usePolicyFields';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { getPolicy, setTrackPolicyProfile } from 'App/Store/Policy/actions';
import { PolicyReducerSelectors } from 'App/Store/Policy/selectors';

import { LogoutQuestion } from './LogoutQuestion';
import { ReviewFrame, toSentenceCase } from './ReviewFrame';

export const PolicyReview = ({ onBack }: { onBack: () => void }) => {
  const tell = useTell();
  const policy = useAppSelector(PolicyReducerSelectors.getPolicy);
  const language = useAppSelector(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  const [readRecord, isReading] = useRequest(platformCall(getTrackPolicyProfile));
  const [send, isSending] = useRequest(setTrackPolicyProfile);
  const [record, setRecord] = useState<PolicyProfile>();
  const [dialog, setDialog] = useState<'answers' | 'logout'>();
  const ticks = usePolicyFields(record ? toPolicyFields(record) : []);
  const label = t('mobile.Manage Privacy Policy');
  const close = () => setDialog(undefined);

  // Each time anew: the answers may have been changed elsewhere.
  const manage = () =>
    readRecord(
      { language },
      {
        onSuccess: (read) => {
          setRecord(read);
          ticks.reset();
          setDialog('answers');
        },
      },
    );
  const save = () =>
    record &&
    send(toSetTrackPolicyProfileRequest(record, ticks.fields), {
      onSuccess: (isSignedOut) => {
        close();
        if (!isSignedOut) tell(t('mobile.Privacy Policy has been updated successfully'));
      },
    });

  return (
    <ReviewFrame
      title={t('standard.Privacy Policy')}
      text={policy?.policyData}
      getText={getPolicy}
      name="privacy-policy"
      button={{ label, isLoading: isReading || isSending, onPress: manage }}
      onBack={onBack}
    >
      {dialog === 'answers' && (
        <Dialog
          title={toSentenceCase(label)}
          content={ticks.fields.map((field) => (
            <Privacy key={field.id} field={field} onCheckPress={(id) => !isSending && ticks.onCheckPress(id)} />
          ))}
          onClose={close}
          buttons={[
            { text: t('app5813.Cancel'), theme: 'secondary', disabled: isSending, action: close },
            {
              text: t('standard.Save Changes'),
              theme: 'primary',
              loading: isSending,
              action: ticks.missing > 0 ? () => setDialog('logout') : save,
            },
          ]}
        />
      )}
      {dialog === 'logout' && (
        <LogoutQuestion
          content={t(
            'mobile.Since you declined the Privacy Policy, you will be logged out, Are you sure you want to proceed?',
          )}
          onClose={close}
          onProceed={save}
        />
      )}
    </ReviewFrame>
  );
};
