import { View } from 'react-native';

import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';

/** The picture of a link's preview, or a plain box in its place. */
export const LinkCover = ({ uri }: { uri: string | undefined }) => {
  const styles = getStyles();
  return (
    <View style={styles.cover}>
      <RemoteImage source={{ uri }} style={styles.picture} testID="link-cover" />
    </View>
  );
};

const getStyles = themedStyles(() => ({
  cover: {
    height: 200,
    borderRadius: Radius.radius_default,
    backgroundColor: ColorsHelper.get('color_border_neutral'),
    overflow: 'hidden',
  },
  picture: { flex: 1 },
}));
