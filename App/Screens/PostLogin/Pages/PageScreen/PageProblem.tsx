import { ScrollView, StyleSheet } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import type { Problem } from './usePageContent';

/** Says why there is no page, and offers another try where that can help. */
export const PageProblem = ({
  problem,
  isTrying,
  onTryAgain,
}: {
  problem: Problem;
  isTrying: boolean;
  onTryAgain: () => void;
}) => (
  <ScrollView contentContainerStyle={styles.message}>
    {problem === 'notFound' ? (
      <BlankSlate
        type="svg"
        svg="Error404"
        size="medium"
        title={t('standard.PAGE NOT FOUND')}
        subtitle={t('mobile.Sorry, the page you are looking for does not exist')}
      />
    ) : (
      <>
        <BlankSlate
          type="svg"
          svg="SomethingWrong"
          size="medium"
          title={t('standard.Error!')}
          subtitle={t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
        />
        <Button.Raised label={t('standard.Try again')} loading={isTrying} onPress={onTryAgain} />
      </>
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.lg,
    paddingVertical: Spacing.lg,
  },
});
