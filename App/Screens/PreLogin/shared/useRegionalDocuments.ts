import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Keyboard } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';

/** Opens the two documents that come with the edition for mainland China. */
export const useRegionalDocuments = () => {
  const navigation = useNavigation<NativeStackNavigationProp<RouteInputs>>();
  const open = (file: string, title: string) => {
    Keyboard.dismiss();
    const source = { uri: `bundle-assets://${file}` };
    navigation.navigate(Screen.PDF_PLAYER_SCREEN, { transition: MODAL_TRANSITION, isShareHidden: true, source, title });
  };
  return {
    onPressTerms: () => open('china-user-agreement.pdf', t('mobile.App User Agreements')),
    onPressPolicy: () => open('china-privacy-policy.pdf', t('mobile.App Privacy Policy')),
  };
};
