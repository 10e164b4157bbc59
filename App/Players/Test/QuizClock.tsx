import { View } from 'react-native';

import { InfoLabel } from 'App/Components/Text/InfoLabel';
import { useAppSelector } from 'App/Store/hooks';
import { TimerReducerSelectors } from 'App/Store/Timer/selectors';

import { formatSeconds, QUIZ_TIMER } from './rules';

/** The time that is left. Nothing else is drawn again for a tick. */
export const QuizClock = ({ isTimeUp }: { isTimeUp: boolean }) => {
  const entry = useAppSelector((state) => TimerReducerSelectors.getTimer(state, QUIZ_TIMER));
  const running = entry?.timer ? formatSeconds(Math.max(0, entry.threshold - entry.timer)) : '--m --s';
  return (
    <View role="timer" accessible testID="quiz-page-clock">
      <InfoLabel type="alert" icon="time" label={isTimeUp ? formatSeconds(0) : running} />
    </View>
  );
};
