import { StyleSheet } from 'react-native';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import type { AvatarSize } from '../Media/Avatar';
import { FontIcon } from '../Media/FontIcon';
import { NumericAvatar } from '../Media/NumericAvatar';
import { steady } from '../shared/steady';
import { RowTexts } from './ListRow/RowTexts';
import { RowTouch } from './ListRow/RowTouch';

export interface ListNumericItemProps {
  title: string;
  count: number;
  avatarSize?: AvatarSize;
  minHeight?: number;
  disabled?: boolean;
  onPress?: () => void;
  testID?: string;
}

export const ListNumericItem = steady(
  ({
    title,
    count,
    avatarSize = DeviceInfo.isTablet ? 'xl' : 'lg',
    minHeight = 72,
    disabled = false,
    onPress,
    testID,
  }: ListNumericItemProps) => (
    <RowTouch
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[
        styles.row,
        { minHeight, backgroundColor: ColorsHelper.get('color_layout_surface') },
        disabled && styles.disabled,
      ]}
    >
      <NumericAvatar size={avatarSize} value={count} />
      <RowTexts title={title} titleLines={3} />
      <FontIcon name={Icons.get('chevron-right')} size={20} />
    </RowTouch>
  ),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.md,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
  },
  disabled: { opacity: 0.5 },
});
