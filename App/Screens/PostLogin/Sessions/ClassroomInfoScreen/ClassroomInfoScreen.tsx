import { TypographyText } from 'App/Components/Text/TypographyText';
import { countPeople } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { Inset, PanelHead, PanelSection } from '../shared/parts';
import { SessionPage } from '../shared/SessionPage';
import { useClassroomSession } from '../shared/useCourse';

const Paragraph = ({ title, text }: { title: string; text: string | undefined }) =>
  text ? (
    <PanelSection title={title}>
      <Inset>
        <TypographyText>{text}</TypographyText>
      </Inset>
    </PanelSection>
  ) : null;

export const ClassroomInfoScreen = ({ route: { params } }: ScreenProps<typeof Screen.ILT_LOCATION_INFORMATION>) => {
  const room = useClassroomSession(params).session?.classroomLocations.find(
    ({ id }) => id === params.classroomLocationId,
  );
  const seats = Number(room?.seats);
  return (
    <SessionPage title={t('classroom.Classroom information')}>
      {room && (
        <>
          <PanelHead title={room.name} />
          <Paragraph title={t('course.Available Seats')} text={seats > 0 ? countPeople(seats) : undefined} />
          <Paragraph title={t('classroom.Building, floor, or other useful information')} text={room.details} />
          <Paragraph title={t('classroom.Equipment')} text={room.equipment} />
        </>
      )}
    </SessionPage>
  );
};
