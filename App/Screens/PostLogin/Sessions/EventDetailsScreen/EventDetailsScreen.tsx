import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { t } from 'App/I18n/i18n';
import type { ClassroomSessionDate } from 'App/Mappers/Course/sessionRecords';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';

import { InstructorList } from '../shared/InstructorList';
import { LocationInfo } from '../shared/LocationInfo';
import { PanelHead, PanelSection, ShortDescription } from '../shared/parts';
import { SessionPage } from '../shared/SessionPage';
import { findLocation } from '../shared/sessionRules';
import { getEventClocks } from '../shared/timeTexts';
import { useEvent, useIsInstructor } from '../shared/useCourse';
import { useVenueActions } from '../shared/useVenueActions';
import { WebEvent } from './WebEvent';

const WhenAndWhere = ({ event, place }: { event: ClassroomSessionDate; place: string | undefined }) => {
  const [showLocationTime, setShowLocationTime] = useState(true);
  const { venue, own } = getEventClocks(event);
  const shown = showLocationTime ? venue : (own ?? venue);
  return (
    <PanelSection>
      <ListSimpleItem leftIcon="calendar" title={shown.date} />
      {place ? <ListSimpleItem leftIcon="pin" title={place} /> : null}
      <View aria-live="polite">
        <ListSimpleItem leftIcon="time" title={shown.times} description={shown.zone} />
      </View>
      {own && (
        <View style={styles.belowTimes}>
          <Button.Text
            label={t(showLocationTime ? 'mobile.View my Time' : 'mobile.View Location Time')}
            onPress={() => setShowLocationTime(!showLocationTime)}
          />
        </View>
      )}
    </PanelSection>
  );
};

export const EventDetailsScreen = ({ route, navigation }: ScreenProps<typeof Screen.ILT_EVENT_DETAILS>) => {
  const { courseId, sessionId } = route.params;
  const { course, session, event } = useEvent(route.params);
  const isInstructor = useIsInstructor(course);
  const venueActions = useVenueActions();
  const { onLinkPress } = useTextLinks();
  const title = t('audit_trail.Event details');
  if (!session || !event) return <SessionPage title={title} />;

  const location = findLocation(session, event);
  const room = session.classroomLocations.find(({ id }) => id === event.classroomLocationId);
  const classroom = room && {
    name: room.name,
    onPress: () =>
      navigation.navigate(Screen.ILT_LOCATION_INFORMATION, { courseId, sessionId, classroomLocationId: room.id }),
  };
  const showPhoto = (initialItemIndex: number) =>
    navigation.navigate(Screen.INFORMAL_CONTENT_PLAYER, {
      transition: MODAL_TRANSITION,
      initialItemIndex,
      item: {
        id: '',
        type: 'authoring',
        title: t('classroom.Location photos'),
        info: '',
        sources: location?.photos.map((uri) => ({ uri })) ?? [],
        hideThumbnails: true,
      },
    });

  return (
    <SessionPage title={title}>
      <PanelHead title={event.name} testID={`event-title-${event.name}`}>
        {event.description ? (
          <ShortDescription>
            <HtmlView mayBeTyped source={event.description} onLinkPress={onLinkPress} />
          </ShortDescription>
        ) : null}
      </PanelHead>
      <WhenAndWhere event={event} place={location?.name} />
      {event.webinarTool ? <WebEvent {...{ courseId, session, event, isInstructor }} /> : null}
      <InstructorList
        instructors={event.instructors}
        onShowAll={(instructors) => navigation.navigate(Screen.ILT_INSTRUCTORS_SCREEN, { instructors })}
      />
      {location && (
        <PanelSection title={t('standard.Venue')}>
          <LocationInfo location={location} actions={venueActions} classroom={classroom} onPressPhoto={showPhoto} />
        </PanelSection>
      )}
    </SessionPage>
  );
};

// The button's label begins where the texts of the rows do.
const styles = StyleSheet.create({ belowTimes: { alignItems: 'flex-start', marginStart: 44 } });
