import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SafeArea } from 'App/Components/Frames/SafeArea';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { OfflineNotice } from './OfflineNotice';
import type { SkeletonProps } from './Skeleton.types';
import { SkeletonBackground } from './SkeletonBackground';
import { SkeletonHeader } from './SkeletonHeader';
import { useScreenLife } from './useScreenLife';

const getSafeAreaColor = (props: SkeletonProps, contentColor: string) => {
  if (props.backgroundImageProp) return 'transparent';
  return props.isTransparent ? contentColor : props.safeAreaBackgroundColor;
};

/** Android draws the app under its bar with back and home, whose buttons must not cover the screen's own. */
const needsNavigationBarRoom = ({ safeAreaDisable, safeAreaDisabledEdges, safeAreaEnabledEdges }: SkeletonProps) =>
  Platform.OS === 'android' &&
  !safeAreaDisable &&
  !safeAreaDisabledEdges?.includes('bottom') &&
  !safeAreaEnabledEdges?.includes('bottom');

const NavigationBarRoom = () => <View style={{ height: useSafeAreaInsets().bottom }} />;

/** The frame of every screen: header, safe area, system bars, back key, and what to say when the connection is lost. */
export const Skeleton = (props: SkeletonProps) => {
  const { children, onLayout, backgroundImageProp, offlineBannerType = 'None' } = props;
  useScreenLife(props);
  const contentColor = backgroundImageProp
    ? 'transparent'
    : (props.backgroundColor ?? ColorsHelper.get('color_layout_background'));

  const hasNavigationBarRoom = needsNavigationBarRoom(props);
  const reachesBottom = !hasNavigationBarRoom && !props.safeAreaEnabledEdges?.includes('bottom');

  const screen = (
    <SafeArea
      safeAreaColor={getSafeAreaColor(props, contentColor)}
      contentColor={contentColor}
      disable={props.safeAreaDisable}
      disabledEdges={props.safeAreaDisabledEdges}
      enabledEdges={props.safeAreaEnabledEdges}
    >
      <SkeletonHeader {...props} />
      <View style={styles.fill} onLayout={onLayout}>
        {children}
      </View>
      {offlineBannerType !== 'None' && <OfflineNotice type={offlineBannerType} reachesBottom={reachesBottom} />}
      {hasNavigationBarRoom && <NavigationBarRoom />}
    </SafeArea>
  );

  if (!backgroundImageProp) return screen;
  return (
    <SkeletonBackground image={backgroundImageProp} isTransparent={props.isTransparent === true}>
      {screen}
    </SkeletonBackground>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
