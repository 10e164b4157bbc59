import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { NothingHere } from 'App/Components/Feedback/LoadState';
import { useNow } from 'App/Components/hooks/useNow';
import { FilterInput } from 'App/Components/Inputs/FilterInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenNavigation, ScreenProps } from 'App/Navigation/RouteInputs';
import { Spacing } from 'App/Theme/Metrics';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

import { Inset } from '../shared/parts';
import { pageStyles, SessionFrame } from '../shared/SessionPage';
import { sessionRoutes } from '../shared/sessionRoutes';
import { SessionRow } from '../shared/SessionRow';
import { useCourse } from '../shared/useCourse';
import { listSessions, sessionLists } from './sessionLists';

const Heading = ({ text }: { text: string }) => (
  <Inset>
    <TypographyText typography="title_04" color="secondary" role="heading">
      {capitalize(text)}
    </TypographyText>
  </Inset>
);

type SessionListProps = Pick<ScreenProps<keyof typeof sessionLists>, 'route'>;

/** The sessions that a learner can choose, or change to. */
export const SessionListScreen = ({ route }: SessionListProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { courseId } = route.params;
  const oldSessionId = 'oldSessionId' in route.params ? route.params.oldSessionId : undefined;
  const isSessionSwitching = oldSessionId !== undefined;
  const list = sessionLists[route.name];
  const { design } = list;
  const [filter, setFilter] = useState('');
  const { enrolledSession, rows } = listSessions(useCourse(courseId), { list, filter, now: useNow(), oldSessionId });

  const open = (sessionId: string) =>
    navigation.navigate(sessionRoutes[design].details, { courseId, sessionId, isSessionSwitching, oldSessionId });

  const header = (
    <View style={styles.header}>
      {enrolledSession && (
        <>
          <Heading text={t('mobile.You are changing this session')} />
          <SessionRow session={enrolledSession} design={design} showsPlace />
          <Heading text={t('mobile.choose session')} />
        </>
      )}
      <Inset>
        <FilterInput placeholder={t('classroom.Search session')} onChangeFilter={setFilter} />
      </Inset>
    </View>
  );
  return (
    <SessionFrame
      title={capitalize(t(isSessionSwitching ? 'standard.Change Session' : 'mobile.choose session'))}
      homeIcon="close"
    >
      <FlatList
        data={rows}
        keyExtractor={({ session }) => session.id}
        renderItem={({ item }) => <SessionRow {...item} design={design} showsPlace onPress={open} />}
        ListHeaderComponent={header}
        ListEmptyComponent={NothingHere}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={pageStyles.column}
      />
    </SessionFrame>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: Spacing.xs } });
