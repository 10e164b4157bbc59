import { StyleSheet, Text, View } from 'react-native';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import { BadgeIcon, getMarkName, toBadgeIcon, toBadgeStatus } from '../Feedback/Badge';
import { CheckMark } from '../Inputs/Choice/marks';
import { Avatar, AVATAR_STYLES } from '../Media/Avatar';
import type { AvatarSize } from '../Media/Avatar';
import { GoldCoin } from '../Media/GoldIcons';
import type { PictureSource } from '../Media/RemoteImage';
import { steady } from '../shared/steady';
import { TypographyText } from '../Text/TypographyText';
import { RowActions } from './ListRow/RowActions';
import type { RowActionInputs } from './ListRow/RowActions';
import { rowStyles } from './ListRow/rowStyles';
import { RowTexts } from './ListRow/RowTexts';
import { RowTouch } from './ListRow/RowTouch';

export interface ListAvatarItemProps extends RowActionInputs {
  type?:
    | 'text'
    | 'select'
    | 'select-with-badge'
    | 'action'
    | 'action-with-badge'
    | 'gamification-simple'
    | 'gamification-with-action';
  title?: string;
  description?: string;
  avatarSource?: PictureSource;
  avatarFirstname?: string;
  avatarLastname?: string;
  /** Shown when there is neither picture nor name. */
  avatarIcon?: GlyphName;
  avatarSize?: AvatarSize;
  avatarIsRounded?: boolean;
  /** A word of the platform; a mark on the picture's corner or, in the types with a badge, the state's label. */
  badge?: string;
  /** A short text that takes the mark's place. */
  badgeText?: string;
  onPressMain?: () => void;
  selected?: boolean;
  /** Of a row that opens in place, such as a folder. */
  isExpanded?: boolean;
  totalScore?: string | number;
  position?: string | number;
  /** The reader's own row of a ranking. */
  isMe?: boolean;
  disabled?: boolean;
  testID?: string;
}

export const minHeightListAvatarItem = () => (DeviceInfo.isTablet ? 80 : 72);

const hasText = (value: string | number | undefined): value is string | number => value !== undefined && value !== '';

/** Puts the middle of a mark on the edge of a round picture. */
const getCircleInset = (size: AvatarSize) => Math.round(AVATAR_STYLES[size].size * 0.15) - 11;

interface CornerMarkProps {
  badge?: string;
  text?: string;
  /** Distance from the corner of the picture's box. */
  inset: number;
}

const CornerMark = ({ badge, text, inset }: CornerMarkProps) => {
  if (!text && !badge) return null;
  return (
    <View style={[styles.corner, { end: inset, bottom: inset }]}>
      {text ? (
        <View
          style={[
            styles.circle,
            {
              backgroundColor: ColorsHelper.get('color_avatar_background_accent'),
              borderColor: ColorsHelper.get('color_layout_surface'),
            },
          ]}
        >
          <TypographyText typography="caption_02" numberOfLines={1} maxFontSizeMultiplier={1} color="negative">
            {text}
          </TypographyText>
        </View>
      ) : (
        <BadgeIcon {...toBadgeIcon(badge ?? '')} />
      )}
    </View>
  );
};

const Score = ({ score }: { score: string | number }) => (
  <View style={styles.score}>
    <TypographyText typography="title_05">{score}</TypographyText>
    <GoldCoin size={20} />
  </View>
);

export const ListAvatarItem = steady((props: ListAvatarItemProps) => {
  const {
    type = 'text',
    title,
    description,
    avatarSource,
    avatarFirstname,
    avatarLastname,
    avatarIcon,
    avatarSize = DeviceInfo.isTablet ? 'xl' : 'lg',
    avatarIsRounded = true,
    badge,
    badgeText,
    onPressMain,
    selected = false,
    totalScore,
    position,
    isMe = false,
    disabled = false,
    testID,
  } = props;
  const id = testID ?? title ?? 'row';
  const isSelect = type === 'select' || type === 'select-with-badge';
  const isRanking = type === 'gamification-simple' || type === 'gamification-with-action';
  const hasPlace = isRanking && hasText(position);
  const status = badge && type.endsWith('-with-badge') ? toBadgeStatus(badge) : undefined;
  const mark = status ? undefined : badge;
  const markName = badgeText || (mark && getMarkName(mark));
  const hasName = !!avatarFirstname || !!avatarLastname;

  const drawEnd = () => {
    switch (type) {
      case 'action':
        return <RowActions {...props} id={id} />;
      case 'action-with-badge':
        return (
          <RowActions
            id={id}
            title={title}
            rightIconLabel={props.rightIconLabel}
            disabled={disabled}
            rightIcon={props.rightIcon}
            onPressRightIcon={props.onPressRightIcon}
          />
        );
      case 'gamification-with-action':
        return (
          <RowActions
            id={id}
            title={title}
            disabled={disabled}
            rightIcon="more-vert"
            onPressRightIcon={props.onPressRightIcon}
          />
        );
      default:
        return null;
    }
  };

  return (
    <View
      style={[
        rowStyles.row,
        { minHeight: minHeightListAvatarItem() },
        isMe && isRanking && { backgroundColor: ColorsHelper.get('color_interaction_hover_dark') },
        disabled && rowStyles.disabled,
      ]}
    >
      <RowTouch
        role={isSelect ? 'checkbox' : 'button'}
        checked={selected}
        isExpanded={props.isExpanded}
        disabled={disabled}
        onPress={type === 'gamification-simple' ? undefined : onPressMain}
        testID={testID}
        style={[rowStyles.main, hasPlace && styles.ranked]}
      >
        {hasPlace ? (
          <TypographyText typography="title_05" numberOfLines={1} style={styles.position}>
            {position}
          </TypographyText>
        ) : null}
        <View aria-hidden>
          <Avatar
            size={avatarSize}
            source={avatarSource}
            firstname={avatarFirstname}
            lastname={avatarLastname}
            icon={hasName ? undefined : avatarIcon}
            rounded={avatarIsRounded}
            // Behind initials the soft ground of the others would vanish in the tint of the reader's own row.
            isDark={isMe && isRanking && !avatarSource?.uri}
          />
          <CornerMark badge={mark} text={badgeText} inset={avatarIsRounded ? getCircleInset(avatarSize) : -4} />
        </View>
        <RowTexts title={title} titleLines={3} description={description} descriptionLines={2} badge={status} />
        {/* The name of the picture's mark comes after the title. */}
        {markName ? <Text role="img" aria-label={markName} style={styles.markName} /> : null}
        {isRanking && hasText(totalScore) ? <Score score={totalScore} /> : null}
        {isSelect ? <CheckMark on={selected} /> : null}
      </RowTouch>
      {drawEnd()}
    </View>
  );
});

const styles = StyleSheet.create({
  // Leaves narrow phones some width for the name.
  ranked: { gap: Spacing.sm },
  markName: { position: 'absolute' },
  corner: { position: 'absolute', maxWidth: '120%' },
  circle: {
    minWidth: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  position: { minWidth: 24, textAlign: 'center' },
  score: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs },
});
