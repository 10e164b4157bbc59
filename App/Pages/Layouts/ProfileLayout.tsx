import type { PropsWithChildren } from 'react';
import { Animated, View } from 'react-native';

import { FabItem } from 'App/Components/Buttons/Fab';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem, type ListSimpleItemProps } from 'App/Components/Lists/ListSimpleItem';
import { Avatar } from 'App/Components/Media/Avatar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, ScreenMetrics, Spacing } from 'App/Theme/Metrics';

export interface ProfileRow extends Pick<ListSimpleItemProps, 'type' | 'description' | 'selected'> {
  /** For tests. */
  id: string;
  title: string;
  onPress: () => void;
}

export interface ProfileLayoutModel {
  firstname: string | undefined;
  lastname: string | undefined;
  email: string | undefined;
  avatarURI: string | undefined;
  /** Those that are false are left out. */
  rows: readonly (ProfileRow | false)[];
  /** It is not known yet which rows there are. */
  areRowsLoading?: boolean;
  onChangeAvatar?: () => void;
  isChangingAvatar?: boolean;
}

interface ProfileLayoutProps {
  viewModel: ProfileLayoutModel;
  /** Begins all ids for tests: the card may be on a page and on the profile screen at once. */
  testIDPrefix: string;
}

const Portrait = ({ viewModel, testIDPrefix: prefix }: ProfileLayoutProps) => {
  const { firstname, lastname, avatarURI, onChangeAvatar, isChangingAvatar = false } = viewModel;
  const styles = getStyles();
  const opacity = useSwitch(!isChangingAvatar, 200);
  return (
    <View testID={`${prefix}my_profile_widget_avatar`} style={styles.ring}>
      <Animated.View style={{ opacity }}>
        <Avatar
          size="jumbo"
          firstname={firstname}
          lastname={lastname}
          source={avatarURI ? { uri: avatarURI } : undefined}
          icon={firstname || lastname ? undefined : 'account'}
        />
      </Animated.View>
      <Spinner visible={isChangingAvatar} backgroundColor="transparent" />
      {onChangeAvatar && (
        <Animated.View style={[styles.camera, { opacity }]}>
          <FabItem
            size="sm"
            theme="secondary"
            icon="camera"
            testID={`${prefix}camera-fab-label`}
            onPress={() => !isChangingAvatar && onChangeAvatar()}
          />
        </Animated.View>
      )}
    </View>
  );
};

/** The learner's card, above the ways to their account. Its children stand below the name. */
export const ProfileLayout = ({ children, ...props }: PropsWithChildren<ProfileLayoutProps>) => {
  const { firstname, lastname, email, rows, areRowsLoading } = props.viewModel;
  const prefix = props.testIDPrefix;
  const styles = getStyles();
  const name = [firstname, lastname].filter(Boolean).join(' ');
  return (
    <View style={styles.card}>
      <View style={styles.band} />
      <Portrait {...props} />
      <View style={styles.names}>
        {name ? (
          <TypographyText
            typography="title_02"
            numberOfLines={1}
            testID={`${prefix}my_profile_widget_${name}_fullName`}
          >
            {name}
          </TypographyText>
        ) : null}
        {email ? (
          <TypographyText
            typography="subtitle"
            color="secondary"
            numberOfLines={1}
            testID={`${prefix}my_profile_widget_${email}_email`}
          >
            {email}
          </TypographyText>
        ) : null}
      </View>
      {children}
      <View style={styles.rows}>
        {areRowsLoading ? (
          <ListLoader rows={5} rowHeight={56} />
        ) : (
          rows
            .filter((row) => row !== false)
            .map(({ id, ...row }) => <ListSimpleItem key={id} type="custom" {...row} testID={prefix + id} />)
        )}
      </View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  card: { paddingBottom: Spacing.xs, backgroundColor: ColorsHelper.get('color_layout_surface') },
  band: { height: 80, backgroundColor: ColorsHelper.get('color_header_background_default') },
  // It straddles the band's lower edge.
  ring: {
    alignSelf: 'center',
    marginTop: -60,
    padding: Spacing.xxs,
    borderRadius: Radius.radius_pill,
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  camera: { position: 'absolute', bottom: 0, end: 0 },
  names: { alignItems: 'center', gap: Spacing.xxs, padding: Spacing.md },
  rows: { alignSelf: 'center', width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH },
}));
