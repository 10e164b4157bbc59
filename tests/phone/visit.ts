import { beforeAll, test } from '@jest/globals';
import { StackActions } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native/pure';

import { answerBackKey } from 'App/Components/Overlays/Overlay/openOverlays';
import { PageComposerHeaderType, PageType, pageComposer, type WidgetDescriptor } from 'App/Navigation/PageComposer';
import { Screen } from 'App/Navigation/Screens';
import { type RouteRequest, StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import type { Sandbox } from 'sandbox/server';

import { mara, openHome, openLink, openLoginScreen, press, sandbox, see, seeNo, type Words } from './client';

/** One line of a feature's table: a way in, further steps, and what must show then. */
export interface Visit {
  /** "mivora://course/12", or a path of the platform such as "/learn/catalog". */
  link?: string;
  route?: RouteRequest;
  /** The label of an entry of the menu. */
  menu?: string;
  /** Alone on a page. */
  widget?: WidgetDescriptor;
  /** Words are pressed, functions are awaited: `['Comments', () => type('Write', 'Hello'), 'Send']`. */
  steps?: (Words | (() => unknown))[];
  see: Words;
}

interface Options {
  /** Who is signed in; for `nobody` the visits begin at the sign-in form. */
  as?: typeof mara | 'nobody';
  /** Changes sample data before the client starts. */
  prepare?: (sandbox: Sandbox) => void;
}

const START = 'Start of the visit';

const go = (route: RouteRequest) => StartupNavigatorHelper.getInstance().navigateTo(route);

const showPage = (title: string, widgets: WidgetDescriptor[]) =>
  go({
    name: Screen.PAGE_SCREEN,
    params: pageComposer({ type: PageComposerHeaderType.DEFAULT_HEADER, title }, widgets, PageType.ROOT),
  });

/** Whatever the last visit left open goes, so that nothing is found that this one didn't bring. */
const returnToStart = async (isSignedIn: boolean) => {
  answerBackKey();
  const openMenu = screen.queryByTestId('drawer');
  if (openMenu) fireEvent(openMenu, 'accessibilityEscape');
  if (isSignedIn) showPage(START, []);
  else go({ name: Screen.LOGIN });
  await see(isSignedIn ? START : 'Username');
};

const enter = async ({ link, route, menu, widget }: Visit) => {
  if (link) openLink(link.startsWith('/') ? sandbox.address + link : link);
  if (route) StartupNavigatorHelper.getInstance().dispatch(StackActions.push(route.name, route.params));
  if (widget) showPage('Widget', [widget]);
  if (menu) {
    await press('Menu');
    await press(menu);
    await seeNo(START);
  }
};

const toName = ({ link, route, menu, widget, see: words }: Visit) =>
  `${link ?? route?.name ?? menu ?? widget?.type ?? 'the start'} leads to ${words}`;

/** Starts the client and makes a test of each line. They run in their order, on one platform. */
export const visit = (visits: Visit[], { as = mara, prepare }: Options = {}) => {
  beforeAll(async () => {
    prepare?.(sandbox);
    await (as === 'nobody' ? openLoginScreen() : openHome(as));
  });

  for (const line of visits) {
    test(toName(line), async () => {
      await returnToStart(as !== 'nobody');
      await enter(line);
      for (const step of line.steps ?? []) await (typeof step === 'function' ? step() : press(step));
      await see(line.see);
    });
  }
};
