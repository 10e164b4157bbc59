import { useState } from 'react';

import { t } from 'App/I18n/i18n';
import { useRequest } from 'App/Requests/useRequest';
import { useAppSelector } from 'App/Store/hooks';
import { declineTermsAndConditions, getTermsAndConditions } from 'App/Store/TermsAndConditions/actions';
import { TermsAndConditionsReducerSelectors } from 'App/Store/TermsAndConditions/selectors';

import { LogoutQuestion } from './LogoutQuestion';
import { ReviewFrame } from './ReviewFrame';

export const TermsReview = ({ onBack }: { onBack: () => void }) => {
  const terms = useAppSelector(TermsAndConditionsReducerSelectors.getTermsAndConditions);
  const [decline, isLoading] = useRequest(declineTermsAndConditions);
  const [isAsking, setIsAsking] = useState(false);
  return (
    <ReviewFrame
      title={t('standard.Terms & Conditions')}
      text={terms}
      getText={getTermsAndConditions}
      name="terms-and-conditions"
      button={{ label: t('mobile.Decline Terms and Conditions'), isLoading, onPress: () => setIsAsking(true) }}
      onBack={onBack}
    >
      {isAsking && (
        <LogoutQuestion
          content={t(
            'mobile.Since you declined the Terms and Conditions, you will be logged out, Are you sure you want to proceed?',
          )}
          onClose={() => setIsAsking(false)}
          onProceed={decline}
        />
      )}
    </ReviewFrame>
  );
};
