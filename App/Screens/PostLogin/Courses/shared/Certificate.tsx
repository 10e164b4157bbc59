import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { castDateToDeviceUtc } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import type { CourseBodyProps } from './CourseVisit.types';

/** When the course was completed, and the way to its certificate. */
export const Certificate = ({ visit }: CourseBodyProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const { completionDate, completionCertificate: uri } = visit.course;
  if (!completionDate) return null;

  const title = t('mobile.Certificate of attendance');
  const view = () => {
    if (isOfflineMode) {
      showModalDialog({
        type: 'default',
        title: t(
          'mobile.You cannot open the certificate of attendance while you are in offline mode, Please switch your app to online mode',
        ),
        dismissable: true,
        onClose: hideModalDialog,
        buttons: [{ type: 'text', theme: 'primary', text: t('app5813.Ok,Got it'), action: hideModalDialog }],
      });
    } else if (uri) {
      visit.skipNextRefresh();
      navigation.navigate(Screen.PDF_PLAYER_SCREEN, { transition: MODAL_TRANSITION, source: { uri }, title });
    }
  };

  return (
    <View style={getStyles().rows}>
      <ListAvatarItem
        title={t('course.Course completed on')}
        description={castDateToDeviceUtc(completionDate)}
        avatarIcon="cup"
      />
      {uri ? (
        <ListAvatarItem
          type="action"
          title={title}
          avatarIcon="pdf"
          rightIcon="eye"
          onPressMain={view}
          onPressRightIcon={view}
        />
      ) : null}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  rows: {
    marginHorizontal: -Spacing.md,
    marginTop: -Spacing.xs,
    paddingBottom: Spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: ColorsHelper.get('color_border_neutral'),
  },
}));
