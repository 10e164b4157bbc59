import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { FontIcon } from './FontIcon';

// Gold that is dark enough to be seen on white is brown: a dark outline is seen, and its bright filling is gold.

interface GoldStarProps {
  size: number;
  /** How much of it is filled, from 0 to 1. */
  part?: number;
  /** For a star that tells something by itself. */
  accessibilityLabel?: string;
}

export const GoldStar = ({ size, part = 1, accessibilityLabel }: GoldStarProps) => (
  <View>
    {part > 0 && (
      <View style={[styles.filling, { width: size * Math.min(1, part) }]}>
        <FontIcon name="star" size={size} color={ColorsHelper.get('color_icon_rating_filling')} />
      </View>
    )}
    <FontIcon
      name="star-outline"
      accessibilityLabel={accessibilityLabel}
      size={size}
      color={ColorsHelper.get('color_icon_rating')}
    />
  </View>
);

/** For the points that a learner collects. */
export const GoldCoin = ({ size }: { size: number }) => {
  const edge = Math.round(size / 8);
  return (
    <View>
      <View
        style={[
          styles.coin,
          {
            top: edge,
            start: edge,
            width: size - 2 * edge,
            height: size - 2 * edge,
            borderRadius: size / 2,
            backgroundColor: ColorsHelper.get('color_icon_rating_filling'),
          },
        ]}
      />
      <FontIcon name="star-circle" size={size} color={ColorsHelper.get('color_icon_rating')} />
    </View>
  );
};

const styles = StyleSheet.create({
  filling: { position: 'absolute', top: 0, bottom: 0, start: 0, overflow: 'hidden' },
  coin: { position: 'absolute' },
});
