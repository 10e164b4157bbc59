import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { LeaderboardPosition } from 'App/Mappers/Gamification/records';

import { gamificationStyles } from './GamificationFrame';
import { getDisplayName } from './positions';

interface PositionRowProps {
  position: Pick<LeaderboardPosition, 'position' | 'isMe' | 'user'> & { points?: number };
  /** For tests; the row's place and name follow. */
  idPrefix: string;
}

/** Somebody's place in a ranking. */
export const PositionRow = ({ position: { position, points, isMe, user }, idPrefix }: PositionRowProps) => {
  const name = getDisplayName(user);
  return (
    <ListAvatarItem
      type="gamification-simple"
      position={position}
      avatarSource={user?.avatar ? { uri: user.avatar } : undefined}
      avatarFirstname={user?.firstname}
      avatarLastname={user?.lastname}
      avatarIcon="account"
      avatarSize="md"
      title={name}
      totalScore={points}
      isMe={isMe}
      testID={[idPrefix, name, points, position].filter((part) => part !== undefined).join('-')}
    />
  );
};

export const PositionHeading = ({ text }: { text: string }) => (
  <TypographyText
    typography="title_05"
    color="secondary"
    role="heading"
    aria-level={3}
    style={gamificationStyles.heading}
  >
    {text}
  </TypographyText>
);
