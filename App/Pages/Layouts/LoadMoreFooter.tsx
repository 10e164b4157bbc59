import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Button';
import { t } from 'App/I18n/i18n';
import { LayoutMetrics } from 'App/Theme/Metrics';

import type { LoadMoreData } from './LayoutModels.types';

export const LoadMoreFooter = ({ onPressLoadMore, isLoading }: LoadMoreData) => {
  const label = t('standard.Load More');
  return (
    <View style={styles.footer}>
      <Button.Outlined label={label.toUpperCase()} textStyle="uppercase" fullWidth accessibilityLabel={label} loading={isLoading} onPress={() => onPressLoadMore()} />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { paddingBottom: LayoutMetrics.MARGIN_BOTTOM, paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL },
});
