import { FlatList } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { InstructorRow } from '../shared/InstructorList';
import { pageStyles, SessionFrame } from '../shared/SessionPage';

export const InstructorsScreen = ({ route }: ScreenProps<typeof Screen.ILT_INSTRUCTORS_SCREEN>) => (
  <SessionFrame title={t('standard.All Instructors')} offlineBannerType="None">
    <FlatList
      data={route.params.instructors}
      renderItem={({ item }) => <InstructorRow instructor={item} />}
      tabIndex={0}
      contentContainerStyle={pageStyles.column}
    />
  </SessionFrame>
);
