import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from 'App/Components/Buttons/Chip';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { toUnescapedText } from 'App/Mappers/answerFields';
import type { CourseAdditionalField, CourseExtended } from 'App/Mappers/Course/records';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import { Spacing } from 'App/Theme/Metrics';

import { getClosedReason } from './courseFacts';
import type { CourseBodyProps } from './CourseVisit.types';

// The parts of a course's first tab. Each draws nothing when it has nothing to show.

const DESCRIPTION_HEIGHT = 200;

interface OfCourse {
  course: CourseExtended;
}

/** Holds the sections, with the margins of the screen. */
export const Sections = ({ children }: PropsWithChildren) => <View style={styles.sections}>{children}</View>;

/** For list rows among the sections, which bring their own margins. */
export const EdgeToEdge = ({ children }: PropsWithChildren) => <View style={styles.edgeToEdge}>{children}</View>;

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <TypographyText typography="title_04" role="heading" numberOfLines={1} accessibilityLabel={title}>
      {title}
    </TypographyText>
    {children}
  </View>
);

export const ClosedNotice = ({ course }: OfCourse) => {
  const reason = getClosedReason(course);
  return reason && <InlineNotification type="alert" {...reason} />;
};

export const Description = ({ visit, testID }: CourseBodyProps & { testID: string }) => {
  const html = visit.course.descriptionHTML;
  if (!html) return null;
  return (
    <Section title={t('app5813.Description')}>
      <ExpandableHtml heightShrinked={DESCRIPTION_HEIGHT}>
        <HtmlView source={html} onLinkPress={visit.onLinkPress} accessibilityLabel={testID} />
      </ExpandableHtml>
    </Section>
  );
};

export const Fact = ({ title, value, testID }: { title: string; value: string | undefined; testID?: string }) =>
  value ? (
    <Section title={title}>
      <TypographyText numberOfLines={1} accessibilityLabel={testID}>
        {value}
      </TypographyText>
    </Section>
  ) : null;

export const getInstructorName = ({ firstname, lastname, username }: CourseInstructor): string =>
  [firstname, lastname].filter(Boolean).join(' ') || username;

export const Instructors = ({ course: { instructors } }: OfCourse) =>
  instructors.length > 0 && (
    <Section title={t(instructors.length === 1 ? 'standard.Instructor' : 'standard.Instructors')}>
      <View style={styles.chips}>
        {instructors.map((instructor) => (
          <Chip
            key={instructor.username}
            chipKey={instructor.username}
            label={getInstructorName(instructor)}
            size="large"
            textMaxLength={0}
            showAvatar
            avatarFirstname={instructor.firstname}
            avatarLastname={instructor.lastname}
            avatarSource={instructor.avatarUrl ? { uri: instructor.avatarUrl } : undefined}
          />
        ))}
      </View>
    </Section>
  );

export const Tags = ({ course: { tags } }: OfCourse) =>
  tags &&
  tags.length > 0 && (
    <Section title={t('standard.Tags')}>
      <View style={styles.chips}>
        {[...new Set(tags)].map((tag) => (
          <Chip key={tag} chipKey={tag} label={toUnescapedText(tag)} size="large" textMaxLength={0} />
        ))}
      </View>
    </Section>
  );

const AdditionalField = ({ field: { type, title, value } }: { field: CourseAdditionalField }) => {
  if (type === 'textarea') {
    return (
      <Section title={title}>
        <SimpleHtmlView>{value}</SimpleHtmlView>
      </Section>
    );
  }
  const isDate = type === 'date' && dayjs(value).isValid();
  return <Fact title={title} value={isDate ? dayjs(value).format('DD MMMM YYYY') : value} />;
};

/** An "accrediframe" is a page of another service, which only the platform's own site can show. */
export const AdditionalFields = ({ course }: OfCourse) =>
  course.additionalFields
    .filter(({ visibleToUser, type, value }) => visibleToUser && value && type !== 'accrediframe')
    .map((field) => <AdditionalField key={field.id} field={field} />);

const styles = StyleSheet.create({
  sections: { gap: Spacing.lg, padding: Spacing.md, paddingBottom: Spacing.xl },
  edgeToEdge: { marginHorizontal: -Spacing.md },
  section: { gap: Spacing.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.xs },
});
