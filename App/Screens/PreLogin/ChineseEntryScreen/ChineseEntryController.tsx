import { BackHandler, Platform } from 'react-native';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { setPolicyTermsAccepted } from 'App/Store/China/actions';
import { useAppDispatch } from 'App/Store/hooks';

import { useRegionalDocuments } from '../shared/useRegionalDocuments';
import { ChineseEntryView } from './ChineseEntryView';

/** Without the learner's consent the edition for mainland China does nothing; the start waits for it. */
export const ChineseEntryController = () => {
  const dispatch = useAppDispatch();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const documents = useRegionalDocuments();

  const quit = {
    type: 'text',
    theme: 'secondary',
    text: t('mobile.Disagree and Quit'),
    action: () => BackHandler.exitApp(),
  } as const;
  const onPressDeny = () =>
    showModalDialog({
      type: 'default',
      title: t('myteam.HEADS UP'),
      content: (
        <TypographyText typography="body">
          {t('standard.You must read and agree to the Privacy Policy in order to proceed')}
        </TypographyText>
      ),
      dismissable: true,
      buttons: [
        { type: 'text', theme: 'primary', text: t('app5813.Ok,Got it'), action: () => hideModalDialog() },
        // No other system lets an app close itself.
        ...(Platform.OS === 'android' ? [quit] : []),
      ],
    });

  return (
    <ChineseEntryView
      model={{
        onPressAccept: () => dispatch(setPolicyTermsAccepted()),
        onPressDeny,
        ...documents,
      }}
    />
  );
};
