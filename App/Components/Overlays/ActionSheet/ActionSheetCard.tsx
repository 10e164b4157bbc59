import { Animated, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

const ROW = 56;
const FULL_ROW = 72;
const SEPARATOR = 17;
const PADDING = 12;

const heights = { SIMPLE_ACTION: ROW, FULL_ACTION: FULL_ROW, SEPARATOR };

/** Good enough to slide in from just below the edge, in the same frame as the press. */
const estimateHeight = (items: readonly ActionSheetItem[]) =>
  items.reduce((sum, item) => sum + heights[item.type], PADDING * 2 + 40);

const Row = ({ item, onPress }: { item: ActionSheetItem; onPress: () => void }) => {
  const styles = getStyles();
  const full = item.type === ActionType.FULL_ACTION;
  const selected = full && item.selected === true;
  return (
    <RippleTouchable
      testID={`bottomsheet-${item.title ?? ''}`}
      role={full && item.selected !== undefined ? 'radio' : 'button'}
      aria-checked={full && item.selected !== undefined ? selected : undefined}
      disabled={item.disabled}
      onPress={onPress}
      style={[styles.row, full && styles.fullRow, selected && styles.selected, item.disabled && styles.disabled]}
    >
      {item.icon ? (
        <FontIcon
          name={item.icon}
          size={24}
          color={ColorsHelper.get(selected ? 'color_accent_primary' : 'color_icon_neutral')}
        />
      ) : null}
      <View style={styles.texts}>
        <TypographyText typography={full ? 'title_05' : 'body'} numberOfLines={2}>
          {item.title}
        </TypographyText>
        {full && item.description ? (
          <TypographyText typography="subtitle" color="secondary" numberOfLines={3}>
            {item.description}
          </TypographyText>
        ) : null}
      </View>
      {selected && <FontIcon name="check" size={20} color={ColorsHelper.get('color_accent_primary')} />}
    </RippleTouchable>
  );
};

interface ActionSheetCardProps {
  items: readonly ActionSheetItem[];
  onChoose: (item: ActionSheetItem) => void;
  progress: Animated.Value;
}

/** Slides up from the bottom edge as `progress` runs from 0 to 1. */
export const ActionSheetCard = ({ items, onChoose, progress }: ActionSheetCardProps) => {
  const styles = getStyles();
  const { bottom } = useSafeAreaInsets();
  const distance = Math.min(estimateHeight(items), useWindowDimensions().height);
  return (
    <Animated.View
      style={[
        styles.card,
        { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }] },
      ]}
    >
      <ScrollView bounces={false} contentContainerStyle={{ paddingTop: PADDING, paddingBottom: PADDING + bottom }}>
        {items.map((item) =>
          item.type === ActionType.SEPARATOR ? (
            <View key={item.id} style={styles.separator} />
          ) : (
            <Row key={item.id} item={item} onPress={() => onChoose(item)} />
          ),
        )}
      </ScrollView>
    </Animated.View>
  );
};

const getStyles = themedStyles(() => ({
  card: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '85%',
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    borderTopLeftRadius: Radius.radius_large,
    borderTopRightRadius: Radius.radius_large,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: ROW,
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
  fullRow: { minHeight: FULL_ROW },
  selected: { backgroundColor: ColorsHelper.get('color_accent_soft') },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  separator: { height: 1, marginVertical: 8, backgroundColor: ColorsHelper.get('color_border_neutral') },
}));
