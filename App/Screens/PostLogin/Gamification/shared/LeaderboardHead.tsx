import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { Leaderboard } from 'App/Mappers/Gamification/records';

import { gamificationStyles } from './GamificationFrame';
import { PositionHeading, PositionRow } from './PositionRow';

/** The title, and the learner's place if they take part. */
export const LeaderboardHead = ({ title, myPosition }: Leaderboard) => (
  <>
    <TypographyText
      typography="title_03"
      role="heading"
      testID={`leaderboard_title_${title}`}
      style={gamificationStyles.title}
    >
      {title}
    </TypographyText>
    {myPosition && (
      <>
        <PositionHeading text={t('mobile.Your position')} />
        <PositionRow position={myPosition} idPrefix="gamification-my-position" />
      </>
    )}
  </>
);
