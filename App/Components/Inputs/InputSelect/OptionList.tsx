import { useEffect, useState } from 'react';
import { FlatList, Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { arrowKeys } from 'App/Components/Buttons/pressKeys';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { focusInBrowser } from 'App/Components/Overlays/Overlay/focusInBrowser';
import { TopLayer } from 'App/Components/Overlays/Overlay/TopLayer';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { ROW_HEIGHT } from './placeList';
import type { ListPlace } from './placeList';

export interface SelectOption {
  idOption: string;
  value: string;
  /** Stands for "nothing chosen". */
  emptyOption?: boolean;
}

interface OptionListProps<Option extends SelectOption> {
  options: readonly Option[];
  currentId?: string;
  place: ListPlace;
  label: string;
  onChoose: (option: Option) => void;
  onClose: () => void;
}

// Phones have no such role.
const listbox: object | undefined = Platform.select({ web: { role: 'listbox' } });

const getLayout = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

export const OptionList = <Option extends SelectOption>({
  options,
  currentId,
  place,
  label,
  onChoose,
  onClose,
}: OptionListProps<Option>) => {
  const styles = getStyles();
  const { width, height } = useWindowDimensions();
  const close = useSteady(onClose);
  useBackKey(true, close);
  // A turned phone moves the field away from the list. A keyboard that closes changes no more than the height.
  const [firstWidth] = useState(width);
  const isTurned = width !== firstWidth;
  useEffect(() => {
    if (isTurned) close();
  }, [isTurned, close]);
  const chosen = options.findIndex(({ idOption }) => idOption === currentId);
  return (
    <TopLayer label={label} onRequestClose={onClose}>
      <View style={{ width, height }}>
        <View {...arrowKeys('option')} {...listbox} aria-label={label} style={[styles.list, place]}>
          <FlatList
            data={options}
            keyExtractor={({ idOption }) => idOption}
            getItemLayout={getLayout}
            initialScrollIndex={Math.max(0, Math.min(chosen - 1, options.length - 4))}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => {
              const selected = item.idOption === currentId;
              return (
                <RippleTouchable
                  ref={selected ? focusInBrowser : undefined}
                  role="option"
                  aria-selected={selected}
                  accessibilityLabel={`select-option-${item.idOption}`}
                  spokenLabel={item.value}
                  onPress={() => onChoose(item)}
                  style={[styles.row, selected && styles.selected]}
                >
                  <TypographyText numberOfLines={1} style={[styles.text, item.emptyOption && styles.empty]}>
                    {item.value}
                  </TypographyText>
                  {selected && <FontIcon name="check" size={20} color={ColorsHelper.get('color_accent_primary')} />}
                </RippleTouchable>
              );
            }}
          />
        </View>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessible={false} tabIndex={-1} aria-hidden />
      </View>
    </TopLayer>
  );
};

const getStyles = themedStyles(() => ({
  list: {
    position: 'absolute',
    // The first thing that a keyboard reaches, and above the ground that closes it.
    zIndex: 1,
    overflow: 'hidden',
    borderRadius: Radius.radius_default,
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    ...ElevationStyles.get(6),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    height: ROW_HEIGHT,
    paddingHorizontal: Spacing.md,
  },
  selected: { backgroundColor: ColorsHelper.get('color_accent_soft') },
  text: { flex: 1 },
  empty: { color: ColorsHelper.get('color_typography_secondary') },
}));
