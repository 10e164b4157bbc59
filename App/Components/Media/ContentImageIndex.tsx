import { StyleSheet } from 'react-native';

import { RemoteImage } from './RemoteImage';

export interface ContentImageProps {
  uri: string;
  accessibilityLabel?: string;
}

/** A picture from the net that fills its box. */
export const ContentImage = ({ uri, accessibilityLabel }: ContentImageProps) => (
  <RemoteImage source={{ uri }} accessibilityLabel={accessibilityLabel} style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
