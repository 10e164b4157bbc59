import { ScrollView, StyleSheet } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

/** Explains what the address of a platform is. */
export const PreloginNeedHelpScreen = ({ navigation }: ScreenProps<typeof Screen.PRELOGIN_NEED_HELP>) => (
  <Skeleton
    type="Navigation"
    title={t('mobile.Platform URL')}
    homeIcon="close"
    onHomePress={() => navigation.goBack()}
    backgroundColor="white"
  >
    <ScrollView tabIndex={0} testID="help_text" contentContainerStyle={styles.texts}>
      <TypographyText>
        {t(
          'mobile.The platform URL is the address that you type in the address bar of your browser to access your platform.',
        )}
      </TypographyText>
      <TypographyText>
        {t('mobile.If you need help with retrieving the URL of your platform, please contact your Administrator.')}
      </TypographyText>
    </ScrollView>
  </Skeleton>
);

const styles = StyleSheet.create({
  texts: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    padding: Spacing.lg,
    gap: Spacing.md,
  },
});
