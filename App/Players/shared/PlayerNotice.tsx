import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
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
  <PlayerNotice>
    <BlankSlate
      type="svg"
      svg="SomethingWrong"
      title={t('standard.Error!')}
      subtitle={t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
    />
    {onTryAgain && <RaisedButton label={t('standard.Try again')} textStyle="uppercase" onPress={onTryAgain} />}
  </PlayerNotice>
);

const getStyles = themedStyles(() => ({
  ground: { backgroundColor: ColorsHelper.get('color_layout_background') },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.lg, padding: Spacing.md },
}));
