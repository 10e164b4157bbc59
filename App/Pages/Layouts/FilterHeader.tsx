import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import type { GlyphName } from 'App/Theme/Icons';
import { LayoutMetrics, Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import type { FilterHeaderProps, HeaderButton } from './LayoutModels.types';

interface HeaderChoiceProps extends HeaderButton {
  text: string;
  icon: GlyphName;
  id?: string;
  iconId: string;
}

const HeaderChoice = ({ text, icon, onPress, showRedDot, disabled, id, iconId }: HeaderChoiceProps) => (
  <RippleTouchable
    testID={id}
    accessibilityLabel={text}
    aria-selected={showRedDot || undefined}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    <TypographyText typography="title_05" numberOfLines={1} color="secondary" style={styles.text}>
      {text}
    </TypographyText>
    <View testID={iconId}>
      <FontIcon name={icon} size={24} />
      {showRedDot ? (
        <View
          testID="red-dot"
          style={[
            styles.dot,
            {
              backgroundColor: ColorsHelper.get('color_icon_error'),
              borderColor: ColorsHelper.get('color_layout_surface'),
            },
          ]}
        />
      ) : null}
    </View>
  </RippleTouchable>
);

const getState = (name: string, { showRedDot }: HeaderButton) => `${showRedDot ? '' : 'zero-'}${name}-enabled`;

/** Screen readers say the count when it changes after a choice: the sheet of choices lies over it then. */
const useAnnouncedResult = (result: string | undefined) => {
  const hasChosen = useRef(false);
  useEffect(() => {
    if (hasChosen.current && result) announce(result);
  }, [result]);
  return ({ onPress }: HeaderButton) =>
    () => {
      hasChosen.current = true;
      onPress();
    };
};

/** The row above a widget's items: how many there are, and the ways to fewer. */
export const FilterHeader = ({
  items,
  totalItems,
  filterHeader,
  categoriesHeader,
  label,
  parentTestID,
}: FilterHeaderProps) => {
  const count = totalItems ? totalItems : items;
  const result = count === undefined ? undefined : label ? `${count} ${label}` : countItems(count);
  const choose = useAnnouncedResult(result);
  const prefix = parentTestID ? `${parentTestID}-` : '';
  return (
    <View style={styles.row}>
      <View style={styles.count}>
        {count === undefined ? null : (
          <TypographyText typography="subtitle" numberOfLines={2} testID={`${prefix}count-${count}`} color="secondary">
            {result}
          </TypographyText>
        )}
      </View>
      {categoriesHeader ? (
        <HeaderChoice
          {...categoriesHeader}
          onPress={choose(categoriesHeader)}
          text={t('standard.Categories')}
          icon={Icons.get('folder-outline')}
          iconId={getState('categories', categoriesHeader)}
        />
      ) : null}
      {filterHeader ? (
        <HeaderChoice
          {...filterHeader}
          onPress={choose(filterHeader)}
          text={t('standard.Filters')}
          icon={Icons.get('filter-list')}
          id={`${prefix}Button_Filters`}
          iconId={`${prefix}${getState('filters', filterHeader)}`}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TOUCH_TARGET,
    paddingStart: LayoutMetrics.MARGIN_HORIZONTAL,
    paddingEnd: Spacing.xs,
    marginBottom: Spacing.xs,
  },
  count: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
  button: {
    minHeight: TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxs,
    paddingHorizontal: Spacing.xs,
    borderRadius: Radius.radius_default,
    flexShrink: 1,
  },
  text: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
  dot: { position: 'absolute', top: 0, end: 0, width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
