import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { ProgressBar } from 'App/Components/Feedback/ProgressBar';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

interface ContributeSpinnerProps {
  isVisible: boolean;
  /** How much of a file has gone up, from 0 to 1. */
  progress?: number | undefined;
}

const Cover = ({ progress }: Pick<ContributeSpinnerProps, 'progress'>) => {
  const text = t('mobile.Preparing Your Asset');
  useAnnouncement(text);
  const accent = ColorsHelper.get('color_loading_accent');
  return (
    <View style={[styles.cover, { backgroundColor: ColorsHelper.get('color_layout_surface') }]}>
      <Spinner relative />
      <TypographyText style={styles.text}>{text}</TypographyText>
      {progress !== undefined && (
        <ProgressBar
          progress={progress}
          color={accent}
          trackColor={ColorsHelper.withAlpha(accent, 0.2)}
          style={styles.bar}
        />
      )}
    </View>
  );
};

/** Goes around a whole screen and covers it, header included, while its asset is made, changed or deleted. */
export const ContributeSpinner = ({ isVisible, progress, children }: PropsWithChildren<ContributeSpinnerProps>) => (
  <View style={styles.fill}>
    <Coverable isCovered={isVisible}>{children}</Coverable>
    {isVisible && <Cover progress={progress} />}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.md,
    padding: Spacing.lg,
  },
  text: { textAlign: 'center' },
  bar: { width: 200 },
});
