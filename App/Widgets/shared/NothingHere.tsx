import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

/** In the place of what a widget would show if there were anything. */
export const NothingHere = () => (
  <View style={styles.message}>
    <BlankSlate
      type="svg"
      svg="EmptyBin"
      size="medium"
      title={t('mobile.Whoops, there is nothing here')}
      subtitle={t('mobile.Looks like there is nothing for you to do in this area right now')}
    />
  </View>
);

const styles = StyleSheet.create({ message: { paddingBottom: Spacing.xl } });
