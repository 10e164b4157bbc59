import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { AppActivity } from 'App/Platform/AppActivity';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Orientation } from 'App/Platform/Orientation';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SystemBars } from 'App/Platform/SystemBars';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { ChinaReducerSelectors } from 'App/Store/China/selectors';
import { useAppStore } from 'App/Store/hooks';
import { refreshBootstrapAndSession } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { THIRTY_MINUTES } from 'App/Utils/Constants/platform';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { listenToBackKey } from './backKey';
import type { SkeletonProps } from './Skeleton.types';
import { getStatusBarIcons } from './StatusBarHelper';

const BLUR_DELAY = 150;

const getStatusBarGround = (props: SkeletonProps) => {
  if (props.statusBarBackgroundColorForced) return props.statusBarBackgroundColorForced;
  if (props.backgroundImageProp) return '#000000';
  const header = ColorsHelper.get('color_header_background_default');
  return props.isTransparent ? header : (props.safeAreaBackgroundColor ?? header);
};

const paintStatusBar = (ground: string, isTransparent: boolean) =>
  SystemBars.setStatusBar(getStatusBarIcons(ground), isTransparent ? 'transparent' : ground);

const hasTransparentStatusBar = (props: SkeletonProps) =>
  Boolean(props.isTransparent) && !props.isStatusBarBehaviourAndroidDisabled;

const paintSystemBars = (props: SkeletonProps) => {
  SystemBars.setStatusBarHidden(false);
  paintStatusBar(getStatusBarGround(props), hasTransparentStatusBar(props));
  SystemBars.setNavigationBarHidden(false);
  SystemBars.setNavigationBar('light');
};

const setOrientation = ({ disableLockOrientation }: SkeletonProps) => {
  if (DeviceInfo.isTablet && disableLockOrientation) return;
  if (DeviceInfo.isTablet || disableLockOrientation) Orientation.unlockAll();
  else Orientation.lockToPortrait();
};

/**
 * Asks the platform for its settings and the session anew when the learner returns after a long while. Not in offline mode,
 * where a session that has run out must not end the lesson.
 */
const useRefreshAfterPause = () => {
  const store = useAppStore();
  const { isFocused } = useNavigation();
  const returned = useEffectEvent(() => {
    const state = store.getState();
    const hasSession = SessionReducerSelectors.getLoggedUser(state) && !AppConfigReducerSelectors.isOfflineMode(state);
    if (!isFocused() || !hasSession) return false;
    store.dispatch(refreshBootstrapAndSession());
    return true;
  });
  useEffect(() => {
    let leftAt: number | undefined;
    return AppActivity.addListener((state) => {
      if (state === 'background') leftAt = Date.now();
      if (state === 'active' && leftAt !== undefined && leftAt + THIRTY_MINUTES < Date.now() && returned())
        leftAt = undefined;
    });
  }, []);
};

/** What a screen does as it comes into view, goes out of it and is left. */
export const useScreenLife = (props: SkeletonProps) => {
  const store = useAppStore();
  const navigation = useNavigation();
  const { name: routeName } = useRoute();

  const focus = useEffectEvent(() => {
    const state = store.getState();
    trackUserActivity('OPENED_SCREEN', { routeName, domain: AppConfigReducerSelectors.getClaimedDomain(state) });
    props.onWillFocus?.();
    paintSystemBars(props);
    const isConsentOpen =
      RemoteConfig.get('APP_IN_CHINA_ENABLED') && !ChinaReducerSelectors.arePolicyTermsAccepted(state);
    if (!isConsentOpen) setOrientation(props);
    props.onDidFocus?.();
  });
  const blur = useEffectEvent(() => props.onWillBlur?.());
  const getBackAction = useEffectEvent(() => (props.disableAndroidBackAction ? undefined : props.onHomePress));
  const swipedAway = useEffectEvent(() => props.onHomePress?.());

  useEffect(() => {
    let isFocused = false;
    let blurTimer: ReturnType<typeof setTimeout> | undefined;
    let stopListeningToBackKey: (() => void) | undefined;

    const onFocus = () => {
      clearTimeout(blurTimer);
      blurTimer = undefined;
      stopListeningToBackKey ??= listenToBackKey(() => getBackAction());
      // The first focus is told twice: by the mounting below and by the navigator.
      if (isFocused) return;
      isFocused = true;
      focus();
    };
    const onBlur = () => {
      isFocused = false;
      stopListeningToBackKey?.();
      stopListeningToBackKey = undefined;
      clearTimeout(blurTimer);
      blurTimer = setTimeout(() => {
        blurTimer = undefined;
        blur();
      }, BLUR_DELAY);
    };

    const subscriptions = [
      navigation.addListener('focus', onFocus),
      navigation.addListener('blur', onBlur),
      // A swipe takes the screen away by itself; whatever else its home button does still has to happen. Where that is
      // nothing but going back, the stack finds the screen gone already and takes away no second one.
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type === 'POP') swipedAway();
      }),
    ];
    if (navigation.isFocused()) {
      onFocus();
      // A screen that takes the place of its own outline has to take over the keyboard too.
      focusScreen();
    }

    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
      const isLeftNow = stopListeningToBackKey !== undefined || blurTimer !== undefined;
      stopListeningToBackKey?.();
      clearTimeout(blurTimer);
      if (isLeftNow) blur();
    };
  }, [navigation]);

  // A screen may learn its look only from what it loads.
  const ground = getStatusBarGround(props);
  const isTransparent = hasTransparentStatusBar(props);
  useEffect(() => {
    if (navigation.isFocused()) paintStatusBar(ground, isTransparent);
  }, [navigation, ground, isTransparent]);

  useRefreshAfterPause();
};
