import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { NothingHere } from 'App/Components/Feedback/LoadState';
import { FlowList } from 'App/Components/Lists/FlowList';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countCourses } from 'App/I18n/counts';
import { toBadge } from 'App/Mappers/Course/badges';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { LearningPlan, LearningPlanCourse } from 'App/Mappers/LearningPlan/records';
import { Spacing } from 'App/Theme/Metrics';

import { ProgressLine } from '../../Courses/shared/ProgressLine';
import { getProgress, hasStatus } from './planRules';

const ROW_HEIGHT = 96;

interface PlanContentProps {
  plan: LearningPlan;
  onPressCourse: (course: LearningPlanCourse) => void;
}

const getKey = ({ courseId }: LearningPlanCourse) => courseId;

/** The tab with the plan's courses. */
export const PlanContent = ({ plan, onPressCourse }: PlanContentProps) => {
  const renderCourse = useCallback(
    (course: LearningPlanCourse) => (
      <ListContentItem
        type="action"
        title={course.name}
        description={[course.langCode.toUpperCase(), course.typeLabels].filter(Boolean).join(' | ')}
        badge={toBadge({ locked: course.locked || !course.canEnter, status: course.status })}
        contentType={course.type}
        imageUrl={course.image || undefined}
        onPressMain={() => onPressCourse(course)}
      />
    ),
    [onPressCourse],
  );
  if (plan.courses.length === 0) {
    return (
      <View style={styles.empty}>
        <NothingHere />
      </View>
    );
  }
  return (
    <View style={styles.content}>
      {hasStatus(plan, EnterStatus.PLAY) && <ProgressLine {...getProgress(plan)} idPrefix="lp" />}
      <TypographyText typography="subtitle" color="secondary" numberOfLines={1} style={styles.count}>
        {countCourses(plan.courses.length)}
      </TypographyText>
      <FlowList data={plan.courses} keyExtractor={getKey} renderItem={renderCourse} estimatedRowHeight={ROW_HEIGHT} />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { paddingVertical: Spacing.lg },
  content: { paddingBottom: Spacing.md },
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xxs },
});
