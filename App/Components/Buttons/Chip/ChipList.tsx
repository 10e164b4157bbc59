import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Spacing } from 'App/Theme/Metrics';

import { Chip } from './Chip';

export interface ChipListEntry {
  key: string;
  value: string;
  selected?: boolean;
}

export interface ChipListProps {
  chips: readonly ChipListEntry[];
  /** Otherwise all stand on one line that scrolls. */
  multiline?: boolean;
  enableAutoScrollToEnd?: boolean;
  textMaxLength?: number;
  size?: string;
  disableAll?: boolean;
  onPressItem?: (key: string) => void;
  onRemoveItem?: (key: string) => void;
  testID?: string;
}

export const ChipList = ({
  chips,
  multiline = false,
  enableAutoScrollToEnd = false,
  textMaxLength,
  size,
  disableAll,
  onPressItem,
  onRemoveItem,
  testID,
}: ChipListProps) => {
  const line = useRef<ScrollView>(null);
  const drawnChips = chips.map(({ key, value, selected }) => (
    <View key={key} style={!multiline && styles.chip}>
      <Chip
        chipKey={key}
        label={value}
        selected={selected}
        textMaxLength={textMaxLength}
        size={size}
        disabled={disableAll}
        onAction={onPressItem}
        onClose={onRemoveItem}
        testID={`chip_${value}`}
      />
    </View>
  ));
  if (multiline) {
    return (
      <View testID={testID} style={[styles.chips, styles.wrapped]}>
        {drawnChips}
      </View>
    );
  }
  return (
    <ScrollView
      ref={line}
      horizontal
      testID={testID}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={enableAutoScrollToEnd ? () => line.current?.scrollToEnd() : undefined}
      style={styles.line}
      contentContainerStyle={styles.chips}
    >
      {drawnChips}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  wrapped: { flexWrap: 'wrap' },
  line: { flexGrow: 0 },
  // Whole on a small phone, with the mark that takes it away.
  chip: { maxWidth: 240 },
});
