import { View } from 'react-native';

import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import { Spacing } from 'App/Theme/Metrics';

export interface EventPress {
  /** What a press on an event does; nothing where the event leads nowhere. */
  toPress: (event: MyCalendarEvent) => (() => void) | undefined;
}

export const getCountLabel = (count: number): string =>
  count === 1
    ? t('mobile.{{event}} event on this date', { event: count })
    : t('mobile.{{events}} events on this date', { events: count });

/** "09:05" */
export const getHour = (date: string): string => date.slice(11, 16);

const toRow = ({ sessionName, courseType, start, location }: MyCalendarEvent) => ({
  title: sessionName,
  description: [getHour(start), location.split(',')[0]].filter(Boolean).join(' | '),
  contentType: courseType,
});

interface DayEventsProps extends EventPress {
  events: readonly MyCalendarEvent[];
  hasSmallPictures?: boolean;
}

/** How many events a day has, and a row for each. */
export const DayEvents = ({ events, hasSmallPictures, toPress }: DayEventsProps) => (
  <View>
    <TypographyText typography="subtitle" color="secondary" style={{ padding: Spacing.md, paddingBottom: Spacing.xs }}>
      {getCountLabel(events.length)}
    </TypographyText>
    {events.map((event, place) => (
      <ListContentItem
        // oxlint-disable-next-line react/no-array-index-key -- a platform may name two events alike
        key={place}
        {...toRow(event)}
        hasSmallPicture={hasSmallPictures}
        onPressMain={toPress(event)}
      />
    ))}
  </View>
);
