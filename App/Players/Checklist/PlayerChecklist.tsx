import { useNavigation } from '@react-navigation/native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerNotice } from '../shared/PlayerNotice';
import { useOnOpen } from '../shared/useOnOpen';
import { getBlankSlateData } from './getBlankSlateData';

/** Tells where a course's observation checklist stands. The checklist itself has a screen of its own. */
export const PlayerChecklist = ({ item, launchParams, trackLo, title, onClose, headerActions }: CoursePlayerProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  useOnOpen(() => trackLo({}));
  const assignment = launchParams?.assignment;
  const { button, ...slate } = getBlankSlateData(assignment);
  const open = (checklistId: string) =>
    navigation.navigate(Screen.CHECKLIST, { checklistId, loId: item.id, transition: MODAL_TRANSITION });

  return (
    <PlayerFrame title={title} onClose={onClose} headerActions={headerActions}>
      <PlayerNotice>
        <BlankSlate type="svg" {...slate} />
        {assignment && button ? (
          <RaisedButton label={button} textStyle="uppercase" onPress={() => open(assignment.id)} />
        ) : null}
      </PlayerNotice>
    </PlayerFrame>
  );
};
