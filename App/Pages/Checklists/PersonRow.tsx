import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { Avatar, type AvatarSize } from 'App/Components/Media/Avatar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import type { ChecklistUser } from 'App/Mappers/Checklist/records';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

export const UserAvatar = ({ user, size }: { user: ChecklistUser; size: AvatarSize }) => (
  <Avatar
    size={size}
    source={{ uri: user.avatar }}
    firstname={user.firstname}
    lastname={user.lastname}
    icon={user.firstname || user.lastname ? undefined : 'account'}
  />
);

interface PersonRowProps {
  user: ChecklistUser;
  /** A small round thing on the corner of the picture. */
  mark?: ReactNode;
  /** Joins the picture to that of the row above or below. */
  line?: 'above' | 'below' | undefined;
}

/** Somebody's picture beside what they have to do with a checklist. */
export const PersonRow = ({ user, mark, line, children }: PropsWithChildren<PersonRowProps>) => {
  const styles = getStyles();
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.side}>
        <View style={[styles.above, line === 'above' && styles.line]} />
        <View>
          <UserAvatar user={user} size={DeviceInfo.isTablet ? 'xl' : 'lg'} />
          {mark ? <View style={styles.mark}>{mark}</View> : null}
        </View>
        <View style={[styles.below, line === 'below' && styles.line]} />
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  row: { flexDirection: 'row', gap: Spacing.md, paddingHorizontal: Spacing.md },
  side: { alignItems: 'center' },
  above: { width: 2, height: Spacing.xs, marginBottom: Spacing.xxs },
  below: { width: 2, flexGrow: 1, minHeight: Spacing.xs, marginTop: Spacing.xxs },
  line: { backgroundColor: ColorsHelper.get('color_border_neutral') },
  mark: {
    position: 'absolute',
    end: -Spacing.xs,
    bottom: -Spacing.xxs,
    padding: 2,
    borderRadius: Radius.radius_pill,
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  body: { flex: 1, minWidth: 0, justifyContent: 'center', gap: Spacing.xxs, paddingVertical: Spacing.sm },
}));
