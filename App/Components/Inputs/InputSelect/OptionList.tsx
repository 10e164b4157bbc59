import { useEffect, useRef, useState } from 'react';
import { FlatList, Platform, useWindowDimensions, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { Backdrop } from 'App/Components/Overlays/Overlay/Backdrop';
import { focusInBrowser } from 'App/Components/Overlays/Overlay/focusInBrowser';
import { TopLayer } from 'App/Components/Overlays/Overlay/TopLayer';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { findByKey } from './findByKey';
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

interface KeyPress {
  key: string;
  ctrlKey: boolean;
  metaKey: boolean;
  altKey: boolean;
  preventDefault: () => void;
}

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
  const list = useRef<FlatList<Option>>(null);
  /** The row that has the keyboard; one that is far away gets it once it is drawn. */
  const [active, setActive] = useState(Math.max(0, chosen));
  const onKeyDown = (event: KeyPress) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const index = findByKey(
      options.map(({ value }) => value),
      active,
      event.key,
    );
    if (index === undefined) return;
    event.preventDefault();
    // The browser itself brings a neighbour into sight.
    if (Math.abs(index - active) > 1) list.current?.scrollToIndex({ index, animated: false });
    setActive(index);
  };
  // Phones have neither the role nor the keys.
  const listbox: object | undefined = Platform.OS === 'web' ? { role: 'listbox', onKeyDown } : undefined;
  return (
    <TopLayer label={label} onRequestClose={onClose}>
      <View style={{ width, height }}>
        <View {...listbox} aria-label={label} style={[styles.list, place]}>
          <FlatList
            ref={list}
            data={options}
            extraData={active}
            keyExtractor={({ idOption }) => idOption}
            getItemLayout={getLayout}
            initialScrollIndex={Math.max(0, Math.min(chosen - 1, options.length - 4))}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item, index }) => {
              const selected = item.idOption === currentId;
              return (
                <RippleTouchable
                  ref={index === active ? focusInBrowser : undefined}
                  role="option"
                  tabIndex={index === active ? 0 : -1}
                  aria-selected={selected}
                  testID={`select-option-${item.idOption}`}
                  accessibilityLabel={item.value}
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
        <Backdrop onPress={onClose} />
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
