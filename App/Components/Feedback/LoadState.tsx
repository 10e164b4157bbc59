import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { Button } from '../Buttons/Button';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { TypographyText } from '../Text/TypographyText';
import { BlankSlate } from './BlankSlate';
import { Spinner } from './Spinner';

interface LoadFailureProps {
  /** None where another try would change nothing. */
  onTryAgain: (() => void) | undefined;
  /** One part among others, such as a widget or a tab's section; otherwise it fills the screen. */
  isInline?: boolean | undefined;
}

interface LoadStateProps extends LoadFailureProps {
  status: LoadStatus;
  /** There is nothing to show. What there is stays in view while it loads again, and when that fails. */
  isEmpty: boolean;
  /** Holds the place of what is coming; a spinner without it. */
  outline?: ReactNode;
  /** For an answer with nothing in it, in place of the general "nothing here". */
  empty?: ReactNode;
  children?: ReactNode;
}

const Place = ({ isInline, children }: Pick<LoadStateProps, 'isInline' | 'children'>) =>
  isInline ? (
    <View style={styles.inline}>{children}</View>
  ) : (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.screen}>
      {children}
    </ScrollView>
  );

/** In the place of what could not be loaded or shown. */
export const LoadFailure = ({
  onTryAgain,
  isInline,
  message = t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
}: LoadFailureProps & { message?: string }) => {
  useAnnouncement(message);
  const TryAgain = isInline ? Button.Text : Button.Raised;
  return (
    <Place isInline={isInline}>
      <View role="alert" aria-live="assertive" style={styles.message}>
        {isInline ? (
          <TypographyText color="secondary" style={styles.text}>
            {message}
          </TypographyText>
        ) : (
          <BlankSlate type="svg" svg="SomethingWrong" title={t('standard.Error!')} subtitle={message} />
        )}
      </View>
      {onTryAgain && <TryAgain label={t('standard.Try again')} onPress={() => onTryAgain()} />}
    </Place>
  );
};

export const NothingHere = () => (
  <BlankSlate
    type="svg"
    svg="EmptyBin"
    title={t('mobile.Whoops, there is nothing here')}
    subtitle={t('mobile.Looks like there is nothing for you to do in this area right now')}
  />
);

/** Shows its children, or why there are none: still loading, failed with another try, or nothing there. */
export const LoadState = ({ status, isEmpty, outline, empty, isInline, onTryAgain, children }: LoadStateProps) => {
  if (!isEmpty) return children;
  if (status === 'failed') return <LoadFailure isInline={isInline} onTryAgain={onTryAgain} />;
  if (status === 'loading' && outline) return outline;
  return <Place isInline={isInline}>{status === 'loading' ? <Spinner relative /> : (empty ?? <NothingHere />)}</Place>;
};

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.lg, paddingVertical: Spacing.lg },
  inline: { alignItems: 'center', gap: Spacing.xs, paddingVertical: Spacing.lg },
  message: { alignSelf: 'stretch', alignItems: 'center' },
  text: { textAlign: 'center', maxWidth: 480, paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL },
});
