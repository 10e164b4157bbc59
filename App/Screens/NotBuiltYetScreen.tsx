import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';

/** "Learning Plan" for "LearningPlanScreen": a screen brings its translated title along when it is built. */
const toTitle = (routeName: string) => routeName.replace(/Screen.*$/, '').replace(/(?!^)([A-Z][a-z])/g, ' $1');

/** Stands in for every screen that is still to come. */
export const NotBuiltYetScreen = () => {
  const navigation = useNavigation();
  const { name } = useRoute();
  const canGoBack = useNavigationState(({ index }) => index > 0);
  return (
    <Skeleton
      type="Navigation"
      title={toTitle(name)}
      offlineBannerType="Interactable"
      homeIcon={canGoBack ? 'arrow-left' : undefined}
      onHomePress={canGoBack ? navigation.goBack : undefined}
    >
      <View style={styles.message}>
        <BlankSlate type="svg" svg="Building" title={t('mobile.Coming soon')} />
      </View>
    </Skeleton>
  );
};

const styles = StyleSheet.create({ message: { flex: 1, justifyContent: 'center' } });
