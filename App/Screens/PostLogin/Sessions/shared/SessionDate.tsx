import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toFullDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { ClassroomSessionDate, SessionLocation } from 'App/Mappers/Course/sessionRecords';

import { LocationInfo } from './LocationInfo';
import { Inset, Labelled } from './parts';
import { type ClockTexts, getSessionDateClocks } from './timeTexts';
import type { VenueActions } from './useVenueActions';

const Clock = ({ label, texts, testID }: { label: string; texts: ClockTexts; testID: string }) => (
  <Labelled label={label} testID={testID}>
    <TypographyText typography="title_05">{texts.times}</TypographyText>
    <TypographyText typography="subtitle" color="secondary">
      {texts.zone}
    </TypographyText>
  </Labelled>
);

interface SessionDateProps {
  event: ClassroomSessionDate;
  location: SessionLocation | undefined;
  /** No tile above tells the day. */
  showDate: boolean;
  venueActions: VenueActions;
}

/** All about one event, for the classic design, which has no screen for it. */
export const SessionDate = ({ event, location, showDate, venueActions }: SessionDateProps) => {
  const { venue, own } = getSessionDateClocks(event);
  const date = toFullDate(event.date);
  return (
    <>
      {event.name ? (
        <Inset>
          <TypographyText typography="title_04" testID={`session_date_name_${event.name}`}>
            {event.name}
          </TypographyText>
        </Inset>
      ) : null}
      {showDate && date ? <ListSimpleItem leftIcon="calendar" title={date} testID="session_date_current_date" /> : null}
      <Inset>
        <Clock label={t('mobile.Location Time')} texts={venue} testID="session_date_location_time" />
        {own && <Clock label={t('standard.my time')} texts={own} testID="session_date_my_time" />}
      </Inset>
      {location && <LocationInfo location={location} actions={venueActions} />}
    </>
  );
};
