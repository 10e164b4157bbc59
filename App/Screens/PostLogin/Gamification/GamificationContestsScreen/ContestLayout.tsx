import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { Contest, LeaderboardPosition } from 'App/Mappers/Gamification/records';
import { Spacing } from 'App/Theme/Metrics';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { GamificationCard } from '../shared/GamificationCard';
import { PositionHeading, PositionRow } from '../shared/PositionRow';
import { getContestStatus, getDeadline } from './contestDates';

interface ContestLayoutProps {
  contest: Contest;
  user: LeaderboardPosition['user'];
}

export const ContestLayout = ({ contest, user }: ContestLayoutProps) => {
  const id = `gamification-contests-${contest.id}-${contest.name}`;
  // As it was when the card appeared: no card changes under the reader's eyes.
  const [now] = useState(() => Date.now());
  const status = t(getContestStatus(contest, now));
  const description = toPlainText(contest.description);
  const deadline = getDeadline(contest);
  return (
    <GamificationCard id={id}>
      <View style={styles.texts}>
        <BadgeStatus text={status} testID={`${id}-status-${status}`} />
        <TypographyText typography="title_03" role="heading" testID={`${id}-title-${contest.name}`}>
          {contest.name}
        </TypographyText>
        {description ? <TypographyText testID={`${id}-description`}>{description}</TypographyText> : null}
      </View>
      <ListSimpleItem
        leftIcon="cup"
        title={t('gamification.Contest Goal')}
        description={contest.goal}
        testID={`${id}-goal-${contest.goal}`}
      />
      {deadline ? (
        <ListSimpleItem
          leftIcon="calendar"
          title={t('standard.Deadline')}
          description={deadline}
          testID={`${id}-deadline-${deadline}`}
        />
      ) : null}
      {contest.rank > 0 ? (
        <>
          <PositionHeading text={t('gamification.My Position')} />
          <PositionRow position={{ position: contest.rank, isMe: true, user }} idPrefix={`${id}-my-position`} />
        </>
      ) : null}
    </GamificationCard>
  );
};

const styles = StyleSheet.create({
  texts: { gap: Spacing.xs, paddingHorizontal: Spacing.md, paddingBottom: Spacing.xs },
});
