import { Image } from 'expo-image';
import { useState } from 'react';
import { Animated, FlatList, type ListRenderItem, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { VectorIcon } from 'App/Components/Media/VectorIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import type { DrawerMenuItemModel, DrawerMenuModel } from './DrawerMenu.types';
import { Profile } from './Profile';

const LOGO_HEIGHT = 24;

const Logo = ({ logoUrl, isLogoDark }: Pick<DrawerMenuModel, 'logoUrl' | 'isLogoDark'>) => {
  const [width, setWidth] = useState(0);
  const ground = ColorsHelper.get(logoUrl && !isLogoDark ? 'color_border_accent_secondary' : 'color_layout_surface');
  return (
    <View style={[styles.header, { backgroundColor: ground, paddingTop: DeviceInfo.hasNotch ? 64 : 32 }]}>
      {logoUrl ? (
        <Image
          source={logoUrl}
          accessibilityLabel=""
          contentFit="contain"
          onLoad={({ source }) => setWidth((LOGO_HEIGHT * source.width) / source.height)}
          style={{ width, height: LOGO_HEIGHT }}
        />
      ) : null}
    </View>
  );
};

const MenuRow = ({ title, icon, selected, disabled, onPress }: DrawerMenuItemModel) => (
  <RippleTouchable
    testID={`drawer-item-touchable-${title}`}
    accessibilityLabel={title}
    isCurrent={selected}
    disabled={disabled}
    onPress={onPress}
    style={[
      styles.row,
      disabled && styles.disabled,
      selected && { backgroundColor: ColorsHelper.get('color_interaction_hover_dark') },
    ]}
  >
    <View style={styles.icon}>
      <VectorIcon icon={icon} size={24} color={ColorsHelper.get('color_icon_neutral')} />
    </View>
    <TypographyText
      typography={selected ? 'title_05' : 'body'}
      numberOfLines={2}
      testID={`drawer-item-${title}`}
      style={styles.title}
    >
      {title}
    </TypographyText>
  </RippleTouchable>
);

const renderRow: ListRenderItem<DrawerMenuItemModel> = ({ item }) => <MenuRow {...item} />;
const getRowKey = ({ type }: DrawerMenuItemModel, index: number) => `${type}:${index}`;

const OfflineBar = () => (
  <View style={styles.offline} testID="drawer-downloaded-only-enabled">
    <FontIcon name={Icons.get('no-signal')} size={24} color="#FFFFFF" />
    <TypographyText typography="subtitle" style={styles.offlineText}>
      {t('mobile.Offline mode active')}
    </TypographyText>
  </View>
);

const AppVersion = ({
  appInfo,
  buildVisible,
  onVersionPress,
}: Pick<DrawerMenuModel, 'appInfo' | 'buildVisible' | 'onVersionPress'>) => {
  const color = ColorsHelper.get('color_typography_secondary');
  return (
    <Pressable onLongPress={onVersionPress} hitSlop={10} style={styles.version}>
      <TypographyText typography="subtitle" testID="drawer-app_version" style={{ color }}>
        {`${t('standard.Version')} ${appInfo.version}`}
      </TypographyText>
      <TypographyText typography="subtitle" testID="drawer-build_number" style={{ color }}>
        {buildVisible ? ` - ${t('mobile.Build')} ${appInfo.build}` : ''}
      </TypographyText>
    </Pressable>
  );
};

/** Lies over logo and list while the learner's own entries are shown. */
const Dimmer = ({ expanded, onPress }: { expanded: boolean; onPress: () => void }) => {
  const progress = useSwitch(expanded, 250);
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        !expanded && styles.untouchable,
        {
          backgroundColor: ColorsHelper.get('color_layout_overlay_light'),
          opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.8] }),
        },
      ]}
    >
      <Pressable
        style={styles.fill}
        onPress={onPress}
        accessible={false}
        tabIndex={-1}
        aria-hidden
        testID="drawer-dimmer"
      />
    </Animated.View>
  );
};

/** What the drawer shows: logo, entries, and the learner with the entries of their own. */
export const DrawerMenuView = ({ model }: { model: DrawerMenuModel }) => {
  const { bottom, left, right } = useSafeAreaInsets();
  const surface = { backgroundColor: ColorsHelper.get('color_layout_surface') };
  const isOnline = !model.offlineModeActive;
  return (
    <View style={[styles.fill, surface, { paddingStart: Math.max(left, right) }]}>
      <View style={styles.fill}>
        <Coverable isCovered={model.expanded}>
          <Logo logoUrl={model.logoUrl} isLogoDark={model.isLogoDark} />
          <FlatList
            testID="drawer_menu-vertical_scrollview"
            data={model.menuItems}
            renderItem={renderRow}
            keyExtractor={getRowKey}
            bounces={false}
            overScrollMode="never"
            style={styles.fill}
            contentContainerStyle={styles.list}
          />
        </Coverable>
        <Dimmer expanded={model.expanded} onPress={model.onExpandedPress} />
      </View>
      {!isOnline && <OfflineBar />}
      <View
        testID="drawer-expandable-comp"
        style={[
          styles.footer,
          surface,
          { borderTopColor: ColorsHelper.get('color_border_neutral'), paddingBottom: bottom },
        ]}
      >
        <Profile
          avatarUrl={model.avatarUrl}
          avatarFirstName={model.avatarFirstName}
          avatarLastName={model.avatarLastName}
          expanded={model.expanded}
          onExpandedPress={model.onExpandedPress}
        >
          {isOnline && model.shouldShowMyProfile && (
            <ListSimpleItem
              type="text"
              title={t('menu_course._PROFILE')}
              onPress={model.onMyProfilePress}
              testID="drawer-my-profile"
            />
          )}
          {isOnline && model.gamificationEnabled && (
            <ListSimpleItem
              type="text"
              title={t('gamification.My Gamification')}
              onPress={model.onGamificationPress}
              testID="drawer-gamification"
            />
          )}
          {model.offlineModeEnabled && (
            <ListSimpleItem
              type="text"
              title={isOnline ? t('mobile.Switch Offline') : t('mobile.Switch Online')}
              leftIcon={Icons.get('Arrows-Switch')}
              color={ColorsHelper.get('color_accent_primary')}
              onPress={model.onDownloadedOnlyPress}
              testID="drawer-downloaded-only"
            />
          )}
          <ListSimpleItem
            type="text"
            title={t('standard._LOGOUT')}
            leftIcon={Icons.get('sign-out')}
            color={ColorsHelper.get('color_semantic_error_default')}
            onPress={model.onLogoutPress}
            testID="drawer-logout"
          />
          {model.showAppInfos && (
            <AppVersion
              appInfo={model.appInfo}
              buildVisible={model.buildVisible}
              onVersionPress={model.onVersionPress}
            />
          )}
        </Profile>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.lg, alignItems: 'flex-start' },
  list: { padding: Spacing.xs, gap: Spacing.xxs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.md,
    minHeight: TOUCH_TARGET + Spacing.xxs,
    paddingHorizontal: Spacing.xs,
    paddingVertical: Spacing.xs,
    borderRadius: Radius.radius_default,
  },
  icon: { width: 24, alignItems: 'center' },
  title: { flex: 1 },
  disabled: { opacity: 0.4 },
  untouchable: { pointerEvents: 'none' },
  offline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
    padding: Spacing.xs,
    backgroundColor: '#666666',
  },
  offlineText: { color: '#FFFFFF' },
  footer: { borderTopWidth: 1, maxHeight: '85%' },
  version: {
    flexDirection: 'row',
    height: 24,
    marginVertical: Spacing.xs,
    paddingHorizontal: Spacing.md,
    alignItems: 'center',
  },
});
