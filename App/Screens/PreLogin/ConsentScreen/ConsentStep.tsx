import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { BusyCover } from '../shared/BusyCover';
import { ConsentPage, type ConsentText } from '../shared/ConsentPage';
import { MissingFieldsBanner } from '../shared/MissingFieldsBanner';
import { Privacy } from '../shared/Privacy';
import { StepFrame } from '../shared/StepFrame';
import type { PolicyTicks } from '../shared/usePolicyFields';
import type { Step } from '../shared/useStep';

interface ConsentStepProps {
  step: Step;
  text: ConsentText;
  ticks: PolicyTicks;
  /** Begins the ids of the two buttons. */
  name: string;
  isSending: boolean;
  /** Called with all mandatory boxes ticked. */
  onAccept: (onError: (failure: TaskFailure) => void) => void;
}

/** The mandatory step in which a learner accepts the policy or the terms, or leaves. */
export const ConsentStep = ({ step, text, ticks, name, isSending, onAccept }: ConsentStepProps) => {
  const confirm = useConfirm();
  const showNotice = useNotice();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [mandatoryErrorsCount, setMandatoryErrorsCount] = useState(0);
  const isBusy = isSending || step.isOver;

  const onError = ({ errorCaught, message }: TaskFailure) => {
    if (errorCaught instanceof RefusedError)
      showNotice({ title: message ?? t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') });
    else showGenericErrorSnackbar();
  };
  const onAgreePress = () => {
    setMandatoryErrorsCount(ticks.missing);
    if (ticks.missing === 0) onAccept(onError);
  };
  const onDisagreePress = () =>
    confirm({
      title: t('mobile.You will be logged out'),
      content: t(
        'mobile.Since you declined a mandatory condition of use, you will be logged out, Are you sure you want to proceed?',
      ),
      label: t('standard._LOGOUT'),
      action: step.abort,
    });

  return (
    <StepFrame step={step} title={text.title} backgroundColor={ColorsHelper.get('color_layout_surface')}>
      <ConsentPage text={text}>
        <View style={[styles.line, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />
        <View>
          {ticks.fields.map((field) => (
            <Privacy key={field.id} field={field} onCheckPress={ticks.onCheckPress} />
          ))}
        </View>
        {/* Beside the button: above the text, or above many boxes, nobody who pressed it would see it. */}
        <MissingFieldsBanner count={mandatoryErrorsCount} />
        <View style={styles.buttons}>
          <Button.Raised
            fullWidth
            textStyle="uppercase"
            label="I AGREE"
            loading={isBusy}
            testID={`${name}-button-confirm`}
            onPress={onAgreePress}
          />
          <Button.Raised
            fullWidth
            theme="secondary"
            textStyle="uppercase"
            label="I DON'T AGREE"
            disabled={isBusy}
            testID={`${name}-button-reject`}
            onPress={onDisagreePress}
          />
        </View>
      </ConsentPage>
      <BusyCover isBusy={isBusy} />
    </StepFrame>
  );
};

const styles = StyleSheet.create({ line: { height: 1 }, buttons: { gap: Spacing.sm } });
