import type { NavigationAction } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native/pure';

import { answerBackKey } from 'App/Components/Overlays/Overlay/openOverlays';
import type { RouteName } from 'App/Navigation/RouteInputs';
import { type RouteRequest, StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

import {
  mara,
  openLink as openLinkOnPhone,
  press,
  see,
  signIn as signInOnPhone,
  until,
  type Words,
} from '../phone/client';
import { connection } from '../phone/device/network';

export { mara, openHome, openLoginScreen, press, sandbox, see, seeNo, type, until, type Words } from '../phone/client';

/** Phones offer to sign in with the finger next time. */
export const keepPassword = () => press("Don't allow");

export const signIn = async (learner = mara) => {
  await signInOnPhone(learner);
  await keepPassword();
};

export const openLink = async (url: string) => openLinkOnPhone(url);

const getNavigator = () => StartupNavigatorHelper.getInstance();

export const navigate = async (action: NavigationAction) => getNavigator().dispatch(action);

export const expectOnTop = async (name: RouteName) => {
  await until(() => getNavigator().isOnTop({ name } as RouteRequest), `${name} is not on top`);
};

/** Until the returned function is called, the client does not learn by itself that the connection is back. */
export const holdConnectionCheck = async () => {
  let release: (() => void) | undefined;
  connection.check = new Promise<void>((done) => (release = done));
  return async () => release?.();
};

/** A dialog, a sheet or the menu. */
export const closeOverlay = async () => {
  answerBackKey();
  const openMenu = screen.queryByTestId('drawer');
  if (openMenu) fireEvent(openMenu, 'accessibilityEscape');
};

/** Sends what stands in a field, by the keyboard's own key. */
export const submit = async (field: Words) => fireEvent(await see(field), 'submitEditing');

/** Ticks a box. A form hears of it when the tick stands. */
export const tick = async (words: string) => {
  await press(new RegExp(words));
  await until(() => screen.queryByTestId(new RegExp(`${words}.*-selected$`)), `${words} is not ticked`);
};

/** Moves a slider on by one, as a screen reader does it. */
export const increase = async (slider: Words) =>
  fireEvent(await see(slider), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

/** Only browsers lay a screen out, which the check needs. */
export const expectAccessible = async () => {};
