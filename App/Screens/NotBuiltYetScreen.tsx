import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/TypographyText';
import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

/** Stands in for every screen that is still to come. */
export const NotBuiltYetScreen = () => {
  const navigation = useNavigation();
  const { name } = useRoute();
  const canGoBack = useNavigationState(({ index }) => index > 0);
  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="Interactable"
      showNewFeatureModal={name === Screen.PAGE_SCREEN}
      homeIcon={canGoBack ? 'arrow-left' : undefined}
      onHomePress={canGoBack ? navigation.goBack : undefined}
    >
      <View style={styles.message}>
        <TypographyText typography="title_03">{t('mobile.Coming soon')}</TypographyText>
        <TypographyText style={{ color: ColorsHelper.get('color_typography_secondary') }}>{name}</TypographyText>
      </View>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.xs, padding: Spacing.md },
});
