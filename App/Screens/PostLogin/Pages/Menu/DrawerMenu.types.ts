/** A row of the drawer. */
export interface DrawerMenuItemModel {
  type: 'menu-item';
  title: string;
  /** An icon's class text, such as "zmdi zmdi-book". */
  icon: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

export interface DrawerMenuModel {
  logoUrl: string;
  isLogoDark: boolean;
  /** The learner's own entries are shown. */
  expanded: boolean;
  buildVisible: boolean;
  appInfo: { version: string; build: string };
  avatarUrl: string;
  avatarFirstName: string;
  avatarLastName: string;
  offlineModeEnabled: boolean;
  offlineModeActive: boolean;
  menuItems: readonly DrawerMenuItemModel[];
  gamificationEnabled: boolean;
  showAppInfos: boolean;
  shouldShowMyProfile: boolean;
  onVersionPress: () => void;
  onExpandedPress: () => void;
  onMyProfilePress: () => void;
  onDownloadedOnlyPress: () => void;
  onLogoutPress: () => void;
  onGamificationPress: () => void;
}
