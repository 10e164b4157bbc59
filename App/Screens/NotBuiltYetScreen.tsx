import { StyleSheet, Text, View } from 'react-native';
import { useRoute } from '@react-navigation/native';

/** Stands in for every screen that is still to come. */
export const NotBuiltYetScreen = () => {
  const { name } = useRoute();
  return (
    <View style={styles.screen}>
      <Text>{`${name} is not there yet.`}</Text>
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
