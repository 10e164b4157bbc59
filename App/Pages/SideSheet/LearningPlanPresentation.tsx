import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import type { LpPresentationSheetParams } from 'App/Utils/Overlays/Overlays.types';

export type PresentationError = Pick<TaskFailure, 'code' | 'message'>;

export interface LearningPlanPresentationProps extends Pick<
  LpPresentationSheetParams,
  'courseSelected' | 'courseStatusMessage' | 'onLinkPress'
> {
  courseId: string;
  errorLpPresentation?: PresentationError | undefined;
}

/** Holds the place of what is still to come with the learning plans, and says so. */
export const LearningPlanPresentation: ComponentType<LearningPlanPresentationProps> = () => (
  <TypographyText color="secondary" style={styles.text}>
    {t('mobile.Coming soon')}
  </TypographyText>
);

const styles = StyleSheet.create({ text: { padding: Spacing.lg, textAlign: 'center' } });
