import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { SlatePage } from '../shared/SlatePage';
import { StepFrame } from '../shared/StepFrame';
import { useStep } from '../shared/useStep';

/** Greets a learner who has mandatory steps to take. */
export const WelcomeScreen = () => {
  const step = useStep();
  const user = useAppSelector(SessionReducerSelectors.getUserFullname);
  return (
    <StepFrame step={step}>
      <SlatePage
        slate={{
          type: 'svg',
          svg: 'Survey',
          title: t('standard.Welcome {user}!', { user }),
          subtitle: t(
            'mobile.Before accessing your platform, please update some information, It will take just a few minutes',
          ),
        }}
      >
        <Button.Raised
          fullWidth
          textStyle="uppercase"
          label={t('standard.START')}
          testID="welcome-button-start"
          onPress={step.next}
        />
      </SlatePage>
    </StepFrame>
  );
};
