import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SafeArea } from 'App/Components/SafeArea';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { OfflineNotice } from './OfflineNotice';
import { PostLoginDialogs } from './PostLoginDialogs';
import type { SkeletonProps } from './Skeleton.types';
import { SkeletonBackground } from './SkeletonBackground';
import { SkeletonHeader } from './SkeletonHeader';
import { useScreenLife } from './useScreenLife';

const getSafeAreaColor = (props: SkeletonProps, contentColor: string) => {
  if (props.backgroundImageProp) return 'transparent';
  return props.isTransparent ? contentColor : props.safeAreaBackgroundColor;
};

/** Android draws the app under its bar with back and home, whose buttons must not cover the screen's own. */
const NavigationBarRoom = ({ safeAreaDisable, safeAreaDisabledEdges, safeAreaEnabledEdges }: SkeletonProps) => {
  const { bottom } = useSafeAreaInsets();
  const isDecided = safeAreaDisable || safeAreaDisabledEdges?.includes('bottom') || safeAreaEnabledEdges?.includes('bottom');
  return isDecided ? null : <View style={{ height: bottom }} />;
};

/** The frame of every screen: header, safe area, system bars, back key, and what to say when the connection is lost. */
export const Skeleton = (props: SkeletonProps) => {
  const { children, onLayout, backgroundImageProp, offlineBannerType = 'None' } = props;
  useScreenLife(props);
  const contentColor = backgroundImageProp ? 'transparent' : (props.backgroundColor ?? ColorsHelper.get('color_layout_background'));

  const content = (
    <>
      <SkeletonHeader {...props} />
      <View style={styles.fill} onLayout={onLayout}>
        {children}
      </View>
      {offlineBannerType !== 'None' && <OfflineNotice type={offlineBannerType} />}
    </>
  );
  const screen = (
    <SafeArea
      safeAreaColor={getSafeAreaColor(props, contentColor)}
      contentColor={contentColor}
      disable={props.safeAreaDisable}
      disabledEdges={props.safeAreaDisabledEdges}
      enabledEdges={props.safeAreaEnabledEdges}
    >
      {props.showNewFeatureModal ? <PostLoginDialogs>{content}</PostLoginDialogs> : content}
      {Platform.OS === 'android' && <NavigationBarRoom {...props} />}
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
