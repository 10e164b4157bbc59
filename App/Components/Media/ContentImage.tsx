import { StyleSheet } from 'react-native';

import { RemoteImage } from './RemoteImage';

export interface ContentImageProps {
  uri: string;
  testID?: string;
}

/** A picture from the net that fills its box. */
export const ContentImage = ({ uri, testID }: ContentImageProps) => (
  <RemoteImage source={{ uri }} testID={testID} style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
