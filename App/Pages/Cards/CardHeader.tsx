import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeStatus, type StatusBadge } from 'App/Components/Feedback/Badge';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import type { CardData } from './CardData.types';
import { getRowPicture, isNarrowCard } from './cardMetrics';

/** "card": the tile of a grid; "list": the row of a list. */
export type ViewType = 'card' | 'list';

export interface CardHeaderProps {
  headerImage: CardData['headerImage'];
  viewType: ViewType;
  width: number;
  isLocked?: boolean | undefined;
  /** Shown in place of the lock when both hold. */
  isHidden?: boolean | undefined;
  isUploading?: boolean | undefined;
  badge?: StatusBadge | undefined;
  title: string;
}

const Mark = ({ name }: { name: 'lock' | 'eye-off' }) => {
  const styles = getStyles();
  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <View testID="icon-label" style={styles.mark}>
        <FontIcon
          name={name}
          accessibilityLabel={name === 'lock' ? t('standard.locked') : t('standard._HIDDEN')}
          size={24}
          color={ColorsHelper.get('color_icon_negative')}
        />
      </View>
    </View>
  );
};

/** The picture of an item with what is to be said about it: locked, hidden, under way, new, done. */
export const CardHeader = memo(
  ({ headerImage, viewType, width, isLocked, isHidden, isUploading, badge, title }: CardHeaderProps) => {
    const styles = getStyles();
    const isCard = viewType === 'card';
    const size = isCard ? { width, height: width / 2 } : getRowPicture(width);
    return (
      <View style={{ width: size.width }}>
        <View style={[styles.picture, !isCard && styles.rowPicture, size]}>
          <RemoteImage
            source={typeof headerImage === 'number' ? { fallback: headerImage } : headerImage}
            style={StyleSheet.absoluteFill}
          />
          {isHidden || isLocked ? <Mark name={isHidden ? 'eye-off' : 'lock'} /> : null}
          {isUploading ? <View style={[StyleSheet.absoluteFill, styles.lightVeil]} /> : null}
        </View>
        {badge ? (
          <View style={isCard ? styles.cardBadge : styles.rowBadge}>
            <BadgeStatus
              {...badge}
              isCompact={!isCard || isNarrowCard(width)}
              numberOfLines={2}
              testID={`navigation-badge-${title || 'card-title'}`}
            />
          </View>
        ) : null}
      </View>
    );
  },
);

const getStyles = themedStyles(() => ({
  picture: { overflow: 'hidden', backgroundColor: ColorsHelper.get('color_layout_subtle') },
  rowPicture: { borderRadius: Radius.radius_default },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.55),
  },
  mark: {
    padding: Spacing.xs,
    borderRadius: 20,
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.6),
  },
  lightVeil: { backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_light'), 0.75) },
  // On the lower edge, where a badge leaves the picture and its lock to be seen.
  cardBadge: {
    position: 'absolute',
    bottom: -Spacing.sm,
    start: Spacing.xxs,
    end: Spacing.xxs,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
  rowBadge: { marginTop: -6, flexDirection: 'row', justifyContent: 'center' },
}));
