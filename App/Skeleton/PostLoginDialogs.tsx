import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { setRememberMe } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { setModalsDisplayed } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import {
  SHOW_MODAL_AFTER_LOGIN,
  SHOW_MODAL_AFTER_REMIND_ME,
  SHOW_MODAL_REMEMBER_ME,
  SHOW_PRODUCT_DEMO_MODAL,
  SKILL_MODAL_TYPE,
} from 'App/Utils/Constants/storageKeys';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { Modal } from './Modal/Modal';
import type { ModalButton, ModalHandle, ModalPage } from './Modal/Modal.types';

const isWanted = (flag: string) => KeyValueStorage.getItem(flag) === 'true';

const getSkillsPage = (isProfiled: boolean, onStart: () => void, onRefuse: () => void): ModalPage => {
  const notNow: ModalButton = { text: t('standard.Not now'), type: 'flat', action: onRefuse };
  return isProfiled
    ? {
        svg: 'Courses',
        titleText: t('mobile.Manage your skills from the mobile app'),
        descriptionText: t('mobile.You can now manage your skills from the My Skills section in the My Profile area'),
        buttons: [{ text: t('mobile.Go to My Skills'), type: 'raised', action: onStart }, notNow],
      }
    : {
        svg: 'Courses',
        titleText: t('skills.Discover how to improve your Skills!'),
        descriptionText: t(
          'mobile.From now on, you will be able to upskill and be engaged everyday with new content based on your skills',
        ),
        buttons: [{ text: t('standard.Get Started'), type: 'raised', action: onStart }, notNow],
      };
};

const getDemoPage = (onStart: () => void): ModalPage => ({
  svg: 'Courses',
  titleText: t('mobile.Welcome to the App Demo'),
  descriptionText: t(
    'mobile.The demo mode allows you to discover the app key features, Once finished exploring the app, you can sign out of the demo account and log in with your own user account',
  ),
  buttons: [{ text: t('mobile.Start Exploring'), type: 'raised', action: onStart }],
});

/** The question whether the client may renew the session by itself. */
const useKeepMeLoggedInQuestion = () => {
  const store = useAppStore();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const isAsking = useRef(false);
  const hide = () => {
    isAsking.current = false;
    hideModalDialog(true);
  };
  const answer = (rememberMe: boolean, onAnswered: () => void) => {
    store.dispatch(setRememberMe(rememberMe));
    hide();
    keepFlag(SHOW_MODAL_REMEMBER_ME, false);
    onAnswered();
  };
  const hideUnanswered = useEffectEvent(() => {
    if (isAsking.current) hide();
  });
  // A link may sign the learner out meanwhile.
  useEffect(() => () => hideUnanswered(), []);

  return (onAnswered: () => void) => {
    isAsking.current = true;
    showModalDialog({
      type: 'default',
      title: t('mobile.Keep me logged in'),
      content: (
        <TypographyText typography="body">
          {t(
            'mobile.The app will no longer ask you to enter your username and password to sign in, but will automatically log you in upon connection, Do you want to proceed?',
          )}
        </TypographyText>
      ),
      dismissable: false,
      buttons: [
        { text: t('standard.Not now'), type: 'text', theme: 'secondary', action: () => answer(false, onAnswered) },
        { text: t('mobile.Keep me logged in'), type: 'text', theme: 'primary', action: () => answer(true, onAnswered) },
      ],
    });
  };
};

/** Greets a learner who has just signed in, over the page: with a new feature, with a question, or in the demo account with a welcome. */
export const PostLoginDialogs = ({ children }: PropsWithChildren) => {
  const store = useAppStore();
  const navigation = useNavigation<NavigationProp<RouteInputs>>();
  const askToKeepLoggedIn = useKeepMeLoggedInQuestion();
  const modalsToShow = useAppSelector(SessionReducerSelectors.getModalsToShow);
  const isStarting = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);
  const link = useAppSelector(AppConfigReducerSelectors.getDeepLinkData);
  // A start or a link may still end on another screen.
  const isInPlace = useIsFocused() && !isStarting && !link;
  const [pages, setPages] = useState<readonly ModalPage[]>([]);
  const modal = useRef<ModalHandle>(null);

  const closeModal = () => modal.current?.onClose(() => setPages([]));
  /** No more announcements until the next sign-in. */
  const remindMe = () => {
    keepFlag(SHOW_MODAL_AFTER_LOGIN, true);
    keepFlag(SHOW_MODAL_AFTER_REMIND_ME, false);
    closeModal();
  };
  const refuseSkills = () => {
    trackUserActivity('SKILLS_MODAL_NOT_INTERESTED');
    remindMe();
  };
  const goToSkillsOverview = () => {
    trackUserActivity('SKILLS_MODAL_GET_STARTED');
    remindMe();
    if (SessionReducerSelectors.isUserProfiledWithSkills(store.getState())) {
      navigation.navigate(Screen.MY_PROFILE, { transition: MODAL_TRANSITION });
      navigation.navigate(Screen.SKILLS_OVERVIEW);
    } else {
      navigation.navigate(Screen.ROLE_SELECTION);
    }
  };
  const startExploring = () => {
    keepFlag(SHOW_PRODUCT_DEMO_MODAL, false);
    closeModal();
  };

  const getAnnouncements = (modalTypes: readonly string[]): ModalPage[] => {
    const state = store.getState();
    const isDue =
      modalTypes.includes(SKILL_MODAL_TYPE) &&
      !SessionReducerSelectors.getModalsDisplayed(state).includes(SKILL_MODAL_TYPE);
    if (!isDue || !isWanted(SHOW_MODAL_AFTER_LOGIN) || !isWanted(SHOW_MODAL_AFTER_REMIND_ME)) return [];
    store.dispatch(setModalsDisplayed(SKILL_MODAL_TYPE));
    return [getSkillsPage(SessionReducerSelectors.isUserProfiledWithSkills(state), goToSkillsOverview, refuseSkills)];
  };

  const checkModal = useEffectEvent((modalTypes: readonly string[]) => {
    if (BuildSettings.AUTOMATION_ENABLED || AppConfigReducerSelectors.isOfflineMode(store.getState())) return;
    const announcements = getAnnouncements(modalTypes);
    // One thing at a time: the announcement waits for the answer.
    if (isWanted(SHOW_MODAL_REMEMBER_ME)) {
      askToKeepLoggedIn(() => setPages(announcements));
      return;
    }
    if (isWanted(SHOW_PRODUCT_DEMO_MODAL)) announcements.push(getDemoPage(startExploring));
    if (announcements.length > 0) setPages(announcements);
  });
  useEffect(() => {
    if (!isInPlace) return undefined;
    // The page is drawn first.
    const timer = setTimeout(() => checkModal(modalsToShow), 0);
    return () => clearTimeout(timer);
  }, [modalsToShow, isInPlace]);

  const isCovered = pages.length > 0;
  return (
    <>
      <Coverable isCovered={isCovered}>{children}</Coverable>
      {isCovered && <Modal ref={modal} horizontalButtons={false} content={pages} />}
    </>
  );
};
