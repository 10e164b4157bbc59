import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ErrorBoundary } from 'App/Components/Feedback/ErrorBoundary';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

interface ScreenBoundaryProps extends PropsWithChildren {
  navigation: { canGoBack: () => boolean; goBack: () => void };
}

/** A screen that breaks says so and leaves a way on; the other screens live on. */
export const ScreenBoundary = ({ navigation, children }: ScreenBoundaryProps) => (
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
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({ wayBack: { alignItems: 'center', paddingBottom: Spacing.md } });
