import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ErrorBoundary } from 'App/Components/Feedback/ErrorBoundary';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { ScreenDialogs, type ScreenDialogsProps } from './ScreenDialogs';

/** What happens in a screen stays there: one that breaks says so and leaves a way on, and the others live on. */
export const ScreenBoundary = ({ navigation, route, children }: ScreenDialogsProps) => (
  <ErrorBoundary
    renderFallback={(tryAgain) => (
      <SafeArea enabledEdges={['bottom']}>
        <LoadFailure onTryAgain={tryAgain} />
        <View style={styles.wayBack}>
          {navigation.canGoBack() && <Button.Text label={t('standard.Close')} onPress={navigation.goBack} />}
        </View>
      </SafeArea>
    )}
  >
    <ScreenDialogs navigation={navigation} route={route}>
      {children}
    </ScreenDialogs>
  </ErrorBoundary>
);

const styles = StyleSheet.create({ wayBack: { alignItems: 'center', paddingBottom: Spacing.md } });
