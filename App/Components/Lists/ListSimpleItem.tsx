import { StyleSheet } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import { toBadgeStatus } from '../Feedback/Badge';
import { CheckMark, RadioMark, ToggleMark } from '../Inputs/Choice/marks';
import { FontIcon } from '../Media/FontIcon';
import { steady } from '../shared/steady';
import { RowTexts } from './ListRow/RowTexts';
import { RowTouch } from './ListRow/RowTouch';

type RowEnd = 'custom' | 'select' | 'toggle' | 'radio';

export interface ListSimpleItemProps {
  /** What stands at the end of the row. */
  type?: 'text' | 'badge' | RowEnd | `${RowEnd}-with-badge`;
  title?: string;
  description?: string;
  leftIcon?: GlyphName;
  rightIcon?: GlyphName;
  /** Where that icon tells what a press does. */
  rightIconLabel?: string;
  badge?: string;
  selected?: boolean;
  textInverted?: boolean;
  /** Of icon and title. */
  color?: string;
  disabled?: boolean;
  onPress?: () => void;
  testID?: string;
}

const roles = { select: 'checkbox', toggle: 'switch', radio: 'radio' } as const;
const marks = { select: CheckMark, toggle: ToggleMark, radio: RadioMark };

export const ListSimpleItem = steady(
  ({
    type = 'text',
    title,
    description,
    leftIcon,
    rightIcon,
    rightIconLabel,
    badge,
    selected = false,
    textInverted,
    color,
    disabled = false,
    onPress,
    testID,
  }: ListSimpleItemProps) => {
    const end = type.replace('-with-badge', '');
    const choice = end === 'select' || end === 'toggle' || end === 'radio' ? end : undefined;
    const Mark = choice && marks[choice];
    const status = badge && type.endsWith('badge') ? toBadgeStatus(badge) : undefined;
    return (
      <RowTouch
        role={choice && roles[choice]}
        checked={selected}
        disabled={disabled}
        onPress={onPress}
        testID={testID}
        style={[styles.row, disabled && styles.disabled]}
      >
        {leftIcon ? <FontIcon name={leftIcon} size={24} color={color} /> : null}
        <RowTexts title={title} titleColor={color} description={description} inverted={textInverted} badge={status} />
        {Mark ? <Mark on={selected} /> : null}
        {end === 'custom' ? (
          <FontIcon
            name={rightIcon ?? Icons.get('chevron-right')}
            accessibilityLabel={rightIconLabel}
            size={20}
            color={ColorsHelper.get('color_icon_neutral')}
          />
        ) : null}
      </RowTouch>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.md,
    minHeight: 56,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
  },
  disabled: { opacity: 0.5 },
});
