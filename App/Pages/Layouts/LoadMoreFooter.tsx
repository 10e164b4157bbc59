import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { t, toCapitals } from 'App/I18n/i18n';
import { LayoutMetrics } from 'App/Theme/Metrics';

import type { LoadMoreData } from './LayoutModels.types';

/** `isInset`: the list has no margins of its own. */
export const LoadMoreFooter = ({
  onPressLoadMore,
  isLoading,
  isInset = true,
}: LoadMoreData & { isInset?: boolean }) => {
  const label = t('standard.Load More');
  return (
    <View style={[styles.footer, isInset && styles.inset]}>
      <Button.Outlined
        label={toCapitals(label)}
        textStyle="uppercase"
        fullWidth
        testID={label}
        loading={isLoading}
        onPress={() => onPressLoadMore()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { paddingBottom: LayoutMetrics.MARGIN_BOTTOM },
  inset: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL },
});
