import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';

import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';

interface ProfileProps {
  avatarUrl: string;
  avatarFirstName: string;
  avatarLastName: string;
  expanded: boolean;
  onExpandedPress: () => void;
}

/** The learner, and below, once opened, what belongs to them. */
export const Profile = ({
  avatarUrl,
  avatarFirstName,
  avatarLastName,
  expanded,
  onExpandedPress,
  children,
}: PropsWithChildren<ProfileProps>) => {
  const name = `${avatarFirstName} ${avatarLastName}`;
  const wasExpanded = useRef(expanded);
  useLayoutEffect(() => {
    if (wasExpanded.current === expanded) return;
    wasExpanded.current = expanded;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [expanded]);
  return (
    <>
      <ListAvatarItem
        type="action"
        title={name}
        avatarSource={{ uri: avatarUrl || undefined }}
        avatarFirstname={avatarFirstName}
        avatarLastname={avatarLastName}
        rightIcon={Icons.get(expanded ? 'chevron-down' : 'chevron-up')}
        rightIconLabel={expanded ? t('standard.Show less') : t('app5813.Show more')}
        onPressMain={onExpandedPress}
        onPressRightIcon={onExpandedPress}
        testID={`profile-name-${name}`}
      />
      {expanded && <ScrollView bounces={false}>{children}</ScrollView>}
    </>
  );
};
