import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';
import type { PageStatus } from 'App/Utils/Errors/Failure';

import { Button } from '../Buttons/Button';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { BlankSlate } from './BlankSlate';
import { Spinner } from './Spinner';

interface LoadFailureProps {
  /** None where another try would change nothing. */
  onTryAgain: (() => void) | undefined;
  /** The platform's own words for what went wrong. */
  reason?: string | undefined;
  /** It stands in a column that scrolls, such as a tab; otherwise it fills the screen. */
  isInline?: boolean | undefined;
  /** One part among others, such as a section or the end of a list. */
  isCompact?: boolean | undefined;
}

interface LoadStateProps extends LoadFailureProps {
  status: PageStatus;
  /** There is nothing to show. What there is stays in view while it loads again, and when that fails. */
  isEmpty: boolean;
  /** Holds the place of what is coming; a spinner without it. */
  outline?: ReactNode;
  /** For an answer with nothing in it, in place of the general "nothing here". */
  empty?: ReactNode;
  children?: ReactNode;
}

const Place = ({ isInline, isCompact, children }: Pick<LoadStateProps, 'isInline' | 'isCompact' | 'children'>) => {
  const { height } = useWindowDimensions();
  if (isCompact) return <View style={styles.part}>{children}</View>;
  // Below the head of a page it comes near the middle, too.
  if (isInline) return <View style={[styles.whole, { minHeight: height * 0.6 }]}>{children}</View>;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.whole, styles.screen]}>
      {children}
    </ScrollView>
  );
};

/** In the place of what could not be loaded or shown. */
export const LoadFailure = ({
  onTryAgain,
  reason = t(
    onTryAgain ? 'mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN' : 'mobile.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER!',
  ),
  isInline,
  isCompact,
}: LoadFailureProps) => {
  useAnnouncement(reason, true);
  const TryAgain = isCompact ? Button.Text : Button.Raised;
  return (
    <Place isInline={isInline} isCompact={isCompact}>
      <View role="alert" aria-live="assertive" style={styles.message}>
        <BlankSlate
          type="svg"
          svg="SomethingWrong"
          size={isCompact ? 'small' : 'medium'}
          title={isCompact ? undefined : t('standard.Error!')}
          subtitle={reason}
        />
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
export const LoadState = ({ status, isEmpty, outline, empty, children, ...failure }: LoadStateProps) => {
  if (!isEmpty) return children;
  if (status === 'refused') return null;
  if (status === 'failed') return <LoadFailure {...failure} />;
  if (status === 'loading' && outline) return outline;
  return <Place {...failure}>{status === 'loading' ? <Spinner relative /> : (empty ?? <NothingHere />)}</Place>;
};

const styles = StyleSheet.create({
  whole: { alignItems: 'center', justifyContent: 'center', gap: Spacing.lg, paddingVertical: Spacing.lg },
  screen: { flexGrow: 1 },
  part: { alignItems: 'center', gap: Spacing.xs, paddingVertical: Spacing.md },
  message: { alignSelf: 'stretch', alignItems: 'center' },
});
