import { call, delay, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DialogButton } from 'App/Utils/Overlays/Overlays.types';
import type { DialogFunctions } from 'App/Utils/Overlays/showNotice';

const RETRY_MS = 1000;

/** Answers the place of the pressed button, or nothing when another dialog is in the way. */
const show = ({ showModalDialog, hideModalDialog }: DialogFunctions, content: string, labels: readonly string[]) =>
  new Promise<number | undefined>((resolve) => {
    const toButton = (text: string, place: number): DialogButton => ({
      text,
      type: 'text',
      theme: place === labels.length - 1 ? 'primary' : 'secondary',
      action() {
        hideModalDialog();
        resolve(place);
      },
    });
    const buttons = labels.map(toButton);
    showModalDialog({
      type: 'default',
      title: t('mobile.Alert'),
      content,
      buttons,
      dismissable: false,
      onIgnored: () => resolve(undefined),
    });
  });

/** Waits for the learner, also behind another dialog. Answers whether the last button was pressed. */
export function* askLearner(
  dialogs: DialogFunctions,
  content: string,
  labels = [t('standard.OK')],
): SagaGenerator<boolean> {
  while (true) {
    const pressed = yield* call(show, dialogs, content, labels);
    if (pressed !== undefined) return pressed === labels.length - 1;
    yield* delay(RETRY_MS);
  }
}

export const tellOfFullDevice = (dialogs: DialogFunctions) =>
  askLearner(
    dialogs,
    t('mobile.You cannot download this content because there is not enough free space on your device'),
  );
