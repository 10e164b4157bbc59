import { View } from 'react-native';

import { ProgressRing } from 'App/Components/Feedback/ProgressRing';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

interface ProgressLineProps {
  numberOfItems: number;
  numberOfCompletedItems: number;
  percentageOfCompletion: number;
  /** Begins all ids for tests. */
  idPrefix: string;
}

/** How far the learner is in a course or a learning plan. */
export const ProgressLine = ({
  numberOfItems,
  numberOfCompletedItems,
  percentageOfCompletion,
  idPrefix,
}: ProgressLineProps) => {
  const styles = getStyles();
  const share = `${numberOfCompletedItems}/${numberOfItems}`;
  return (
    <View style={styles.progress}>
      <View aria-hidden>
        <ProgressRing
          progress={percentageOfCompletion / 100}
          thickness={3}
          color={ColorsHelper.get('color_icon_accent_secondary')}
          trackColor={ColorsHelper.get('color_border_neutral')}
        />
      </View>
      <TypographyText
        typography="title_05"
        testID={`${idPrefix}-percentage-${percentageOfCompletion}`}
        style={styles.percentage}
      >
        {`${percentageOfCompletion}%`}
      </TypographyText>
      <View style={styles.separator} />
      <TypographyText numberOfLines={2} testID={`${idPrefix}-${share}-lessons-completed`} style={styles.lessons}>
        {`${share} ${t('mobile.lessons completed')}`}
      </TypographyText>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    padding: Spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: ColorsHelper.get('color_border_neutral'),
  },
  percentage: { flexShrink: 0 },
  separator: {
    width: 1,
    height: 24,
    marginHorizontal: Spacing.xs,
    backgroundColor: ColorsHelper.get('color_border_neutral'),
  },
  lessons: { flexShrink: 1 },
}));
