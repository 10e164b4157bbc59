import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

/** Holds what a player says in place of content, in the middle; it scrolls where the screen is low. */
export const PlayerNotice = ({ children }: PropsWithChildren) => {
  const styles = getStyles();
  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
};

export const PlayerLoading = () => <Spinner size={30} backgroundColor={ColorsHelper.get('color_layout_background')} />;

/** Without `onTryAgain` there is nothing that another try would change. */
export const PlayerFailure = ({ onTryAgain }: { onTryAgain?: () => void }) => (
  <View style={getStyles().ground}>
    <LoadFailure onTryAgain={onTryAgain} />
  </View>
);

const getStyles = themedStyles(() => ({
  ground: { flex: 1, backgroundColor: ColorsHelper.get('color_layout_background') },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.lg, padding: Spacing.md },
}));
