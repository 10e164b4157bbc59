import { Chip } from 'App/Components/Buttons/Chip';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toFullDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { CourseAdditionalField, CourseExtended } from 'App/Mappers/Course/records';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import { Chips, DescriptionSection, NamesSection, Section } from 'App/Pages/Layouts/Parallax/sections';

import { getClosedReason } from './courseFacts';
import type { CourseBodyProps } from './CourseVisit.types';

// The parts of a course's first tab. Each draws nothing when it has nothing to show.

interface OfCourse {
  course: CourseExtended;
}

export const ClosedNotice = ({ course }: OfCourse) => {
  const reason = getClosedReason(course);
  return reason && <InlineNotification type="alert" {...reason} />;
};

export const Description = ({ visit, testID }: CourseBodyProps & { testID: string }) => (
  <DescriptionSection html={visit.course.descriptionHTML} onLinkPress={visit.onLinkPress} testID={testID} />
);

export const Fact = ({ title, value, testID }: { title: string; value: string | undefined; testID?: string }) =>
  value ? (
    <Section title={title}>
      <TypographyText numberOfLines={1} testID={testID}>
        {value}
      </TypographyText>
    </Section>
  ) : null;

const getInstructorName = ({ firstname, lastname, username }: CourseInstructor): string =>
  [firstname, lastname].filter(Boolean).join(' ') || username;

export const Instructors = ({ course: { instructors } }: OfCourse) =>
  instructors.length > 0 && (
    <Section title={t(instructors.length === 1 ? 'standard.Instructor' : 'standard.Instructors')}>
      <Chips>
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
      </Chips>
    </Section>
  );

export const Tags = ({ course: { tags } }: OfCourse) => <NamesSection title={t('standard.Tags')} names={tags ?? []} />;

const AdditionalField = ({ field: { type, title, value } }: { field: CourseAdditionalField }) => {
  if (type === 'textarea') {
    return (
      <Section title={title}>
        <SimpleHtmlView>{value}</SimpleHtmlView>
      </Section>
    );
  }
  return <Fact title={title} value={(type === 'date' && toFullDate(value)) || value} />;
};

/** An "accrediframe" is a page of another service, which only the platform's own site can show. */
export const AdditionalFields = ({ course }: OfCourse) =>
  course.additionalFields
    .filter(({ visibleToUser, type, value }) => visibleToUser && value && type !== 'accrediframe')
    .map((field) => <AdditionalField key={field.id} field={field} />);
