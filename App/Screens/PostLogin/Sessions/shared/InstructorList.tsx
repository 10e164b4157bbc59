import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { countPeople } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import { Icons } from 'App/Theme/Icons';

import { PanelSection } from './parts';

const MOST_ROWS = 4;

export const InstructorRow = ({ instructor }: { instructor: CourseInstructor }) => {
  const { firstname, lastname, username, avatarUrl } = instructor;
  return (
    <ListAvatarItem
      title={firstname && lastname ? `${firstname} ${lastname}` : username}
      avatarFirstname={firstname}
      avatarLastname={lastname}
      avatarSource={avatarUrl ? { uri: avatarUrl } : undefined}
      avatarIcon="account"
    />
  );
};

interface InstructorListProps {
  instructors: CourseInstructor[];
  onShowAll: (instructors: CourseInstructor[]) => void;
}

export const InstructorList = ({ instructors, onShowAll }: InstructorListProps) => {
  if (instructors.length === 0) return null;
  const showAll = () => onShowAll(instructors);
  return (
    <PanelSection title={t(instructors.length === 1 ? 'standard.Instructor' : 'standard.Instructors')}>
      {instructors.length > MOST_ROWS ? (
        <ListAvatarItem
          type="action"
          title={t('mobile.View all Instructors')}
          description={countPeople(instructors.length)}
          avatarIcon="account"
          rightIcon={Icons.get('chevron-right')}
          rightIconLabel={t('standard.Show')}
          onPressMain={showAll}
          onPressRightIcon={showAll}
        />
      ) : (
        instructors.map((instructor) => (
          <InstructorRow key={instructor.username || instructor.instructorId} instructor={instructor} />
        ))
      )}
    </PanelSection>
  );
};
