import { beforeAll, test } from '@jest/globals';

import { PageComposerHeaderType, PageType, pageComposer } from 'App/Navigation/PageComposer';
import type { RouteName } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import type { RouteRequest } from 'App/Navigation/StartupNavigatorHelper';
import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';
import type { Endpoint } from 'sandbox/routing';
import type { Sandbox } from 'sandbox/server';

import {
  closeOverlay,
  holdConnectionCheck,
  expectAccessible,
  expectOnTop,
  mara,
  navigate,
  openHome,
  openLink,
  openLoginScreen,
  press,
  sandbox,
  see,
  seeNo,
  until,
  type Words,
} from './client';

/** What the learner sends: pressed while the endpoint cannot be reached, and again when the connection is back. */
interface Sending {
  /** More than one press where the first only opens a menu or a dialog. */
  send: Words | Step[];
  to: Endpoint;
  /** Only a message tells that it was not sent: the notice of a lost connection would cover what the learner is writing or reading. */
  coversNothing?: boolean;
  /** The client sends it again by itself. */
  goesAgain?: boolean;
}

/**
 * Words are pressed, functions are awaited, and a screen on the way is looked at like the one at the end:
 * `['Comments', { on: Screen.ASSET_COMMENTS }, () => type('Write', 'Hello'), { send: 'Submit', to: 'POST /share/v1/comments' }]`.
 */
export type Step = Words | (() => unknown) | { on: RouteName } | Sending;

/** One line of a feature's table: a way in, further steps, and what must show then. */
export interface Visit {
  /** "mivora://course/12", or a path of the platform such as "/learn/catalog". */
  link?: string;
  route?: RouteRequest;
  /** The label of an entry of the menu. */
  menu?: string;
  /** Alone on a page. */
  widget?: WidgetDescriptor;
  steps?: Step[];
  see: Words;
  /** The screen on which the visit ends, when it isn't `route` itself. */
  on?: RouteName;
}

export interface VisitOptions {
  /** Who is signed in; for `nobody` the visits begin at the sign-in form. */
  as?: typeof mara | 'nobody';
  /** Changes sample data before the client starts. */
  prepare?: (sandbox: Sandbox) => void;
}

const START = 'Start of the visit';

/** Over whatever shows. */
export const open = ({ name, params }: RouteRequest) => navigate({ type: 'PUSH', payload: { name, params } });

/** Nothing lies behind it. */
const startAt = ({ name, params }: RouteRequest) =>
  navigate({ type: 'RESET', payload: { index: 0, routes: [{ name, params }] } });

const showPage = (title: string, widgets: WidgetDescriptor[]) =>
  startAt({
    name: Screen.PAGE_SCREEN,
    params: pageComposer({ type: PageComposerHeaderType.DEFAULT_HEADER, title }, widgets, PageType.ROOT),
  });

/** Whatever the last visit left open goes, so that nothing is found that this one didn't bring. */
const returnToStart = async (isSignedIn: boolean) => {
  await closeOverlay();
  await (isSignedIn ? showPage(START, []) : startAt({ name: Screen.LOGIN }));
  await see(isSignedIn ? START : 'Username');
};

const enter = async ({ link, route, menu, widget }: Visit) => {
  if (link) await openLink(link.startsWith('/') ? sandbox.address + link : link);
  if (route) await open(route);
  if (widget) await showPage('Widget', [widget]);
  if (menu) {
    await press('Menu');
    await press(menu);
    await seeNo(START);
  }
};

const toName = ({ link, route, menu, widget, see: words }: Visit) =>
  `${link ?? route?.name ?? menu ?? widget?.type ?? 'the start'} leads to ${words}`;

const lookAt = async (screen?: RouteName) => {
  if (screen) await expectOnTop(screen);
  await expectAccessible();
};

const NO_CONNECTION = 'No internet connection';
const NOT_SENT = /an error occurred|^Check your network connection/;

const sendWithACut = async ({ send, to, coversNothing, goesAgain }: Sending) => {
  const steps = Array.isArray(send) ? send : [send];
  // Else a slow machine would find the notice already gone.
  const releaseCheck = await holdConnectionCheck();
  const reconnect = sandbox.disturb(to, { drop: true });
  try {
    await takeAll(steps);
    await see(coversNothing ? NOT_SENT : NO_CONNECTION);
    reconnect();
    const { length } = sandbox.received(to);
    if (!coversNothing) await press('Try again');
    if (!goesAgain) {
      await see(NOT_SENT);
      await takeAll(steps);
    }
    await until(() => sandbox.received(to).length > length, `Nothing reached ${to}`);
  } finally {
    reconnect();
    await releaseCheck();
  }
};

const takeAll = async (steps: Step[]) => {
  for (const step of steps) await take(step);
};

const take = (step: Step): unknown => {
  if (typeof step === 'function') return step();
  if (typeof step === 'string' || step instanceof RegExp) return press(step);
  return 'on' in step ? lookAt(step.on) : sendWithACut(step);
};

/** Starts the client and makes a test of each line. They run in their order, on one platform. */
export const visit = (visits: Visit[], { as = mara, prepare }: VisitOptions = {}) => {
  beforeAll(async () => {
    prepare?.(sandbox);
    await (as === 'nobody' ? openLoginScreen() : openHome(as));
  });

  for (const line of visits) {
    let restoreData: (() => void) | undefined;
    test(toName(line), async () => {
      // A second try needs what the first has sent, used up or deleted.
      restoreData?.();
      restoreData = sandbox.keepData();
      await returnToStart(as !== 'nobody');
      await enter(line);
      await takeAll(line.steps ?? []);
      await see(line.see);
      await lookAt(line.on ?? line.route?.name);
    });
  }
};
