import { StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';
import { MAX_RELOAD_FAST_IMAGE } from 'App/Utils/Constants/sizes';

import { BadgeStatus, toBadgeStatus } from '../Feedback/Badge';
import { CheckMark } from '../Inputs/Choice/marks';
import { FontIcon } from '../Media/FontIcon';
import { GoldStar } from '../Media/GoldIcons';
import { RemoteImage } from '../Media/RemoteImage';
import { steady } from '../shared/steady';
import { TypographyText } from '../Text/TypographyText';
import { RowActions } from './ListRow/RowActions';
import type { RowActionInputs } from './ListRow/RowActions';
import { rowStyles } from './ListRow/rowStyles';
import { RowTexts } from './ListRow/RowTexts';
import { RowTouch } from './ListRow/RowTouch';

export interface ListContentItemProps extends RowActionInputs {
  id?: string;
  type?: 'text' | 'select' | 'action';
  title?: string;
  description?: string;
  /** The description is the author's name. */
  isAuthorDescription?: boolean;
  rating?: number;
  imageUrl?: string;
  /** Kind of content, for the picture of content without one of its own. */
  contentType?: string;
  /** Leaves more room for the texts between a row's controls. */
  hasSmallPicture?: boolean;
  badge?: string;
  showDivider?: boolean;
  onPressMain?: () => void;
  selected?: boolean;
  disabled?: boolean;
  onLongPress?: () => void;
  onPressOut?: () => void;
  testID?: string;
}

const Picture = ({
  imageUrl,
  contentType,
  hasSmallPicture,
  badge,
}: Pick<ListContentItemProps, 'imageUrl' | 'contentType' | 'hasSmallPicture' | 'badge'>) => (
  <View
    style={[
      styles.picture,
      hasSmallPicture && styles.smallPicture,
      DeviceInfo.isTablet && styles.largePicture,
      { backgroundColor: ColorsHelper.get('color_layout_subtle') },
    ]}
  >
    <RemoteImage
      source={{ uri: imageUrl, fallback: getPlaceholderImage(contentType) }}
      retries={MAX_RELOAD_FAST_IMAGE}
      style={StyleSheet.absoluteFill}
    />
    {badge === 'locked' && (
      <View
        style={[
          styles.veil,
          { backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.6) },
        ]}
      >
        <FontIcon name="lock" size={24} color={ColorsHelper.get('color_icon_negative')} />
      </View>
    )}
    {badge ? (
      <View style={styles.badge}>
        <BadgeStatus {...toBadgeStatus(badge)} isCompact={!DeviceInfo.isTablet} numberOfLines={2} />
      </View>
    ) : null}
  </View>
);

const Rating = ({ rating }: { rating: number }) => (
  <View style={styles.rating}>
    <GoldStar accessibilityLabel={t('standard.Rating')} size={15} />
    <TypographyText typography="subtitle" color="secondary">
      {formatNumber(rating, 1)}
    </TypographyText>
  </View>
);

export const ListContentItem = steady((props: ListContentItemProps) => {
  const {
    id,
    type = 'text',
    title,
    description,
    isAuthorDescription = false,
    rating,
    imageUrl,
    contentType,
    badge,
    showDivider = false,
    onPressMain,
    selected = false,
    disabled = false,
    testID,
  } = props;
  const secondLine = description && isAuthorDescription ? `${t('app5813.By')} ${description}` : description;
  return (
    <View
      style={[
        rowStyles.row,
        styles.row,
        showDivider && [styles.divider, { borderColor: ColorsHelper.get('color_border_neutral') }],
        disabled && rowStyles.disabled,
      ]}
    >
      <RowTouch
        role={type === 'select' ? 'checkbox' : 'button'}
        checked={selected}
        disabled={disabled}
        onPress={onPressMain}
        onLongPress={props.onLongPress}
        onPressOut={props.onPressOut}
        testID={testID}
        style={[rowStyles.main, styles.main, type === 'action' && rowStyles.beforeActions]}
      >
        <Picture imageUrl={imageUrl} contentType={contentType} hasSmallPicture={props.hasSmallPicture} badge={badge} />
        <RowTexts
          title={title}
          titleLines={3}
          description={secondLine}
          descriptionLines={1}
          beforeDescription={rating ? <Rating rating={rating} /> : undefined}
        />
        {type === 'select' ? <CheckMark on={selected} /> : null}
      </RowTouch>
      {type === 'action' ? <RowActions {...props} id={testID ?? id ?? 'row'} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 88 },
  divider: { borderBottomWidth: StyleSheet.hairlineWidth },
  main: { paddingVertical: Spacing.sm },
  picture: { width: 112, height: 64, borderRadius: Radius.radius_default, overflow: 'hidden' },
  smallPicture: { width: 70, height: 40 },
  largePicture: { width: 144, height: 80 },
  // The lock stands above the badge.
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: 20 },
  badge: { position: 'absolute', start: Spacing.xxs, bottom: Spacing.xxs, end: Spacing.xxs },
  rating: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs },
});
