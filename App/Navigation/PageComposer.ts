import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import type { CustomHeaderAction } from './EventBus';
import { MODAL_TRANSITION } from './ScreenTransitions';
import type { WidgetDescriptor } from './WidgetInputs';

/** How a page was opened: it decides the page's home button and transition. */
export const PageType = { ROOT: 'root', PUSH: 'push', MODAL: 'modal' } as const;
export type PageType = (typeof PageType)[keyof typeof PageType];

export const PageComposerHeaderType = { DEFAULT_HEADER: 0, CUSTOM_HEADER: 1, HIDDEN_HEADER: 2 } as const;
export type PageComposerHeaderType = (typeof PageComposerHeaderType)[keyof typeof PageComposerHeaderType];

export interface PageHeader {
  type: PageComposerHeaderType;
  title?: string;
  titleIcon?: { name: string; color: string; backgroundColor: string };
  actions?: CustomHeaderAction[];
}

/** The inputs of the page screen: plain data, so that a route can be copied and compared. */
export type ComposedPage = {
  /** The page's identity for its whole life, and the name of its event bus channel. */
  UUID: string;
  header: PageHeader;
  widgets: WidgetDescriptor[];
  pageType: PageType;
  transition?: typeof MODAL_TRANSITION;
  /** A page of the platform, whose widgets the page screen loads. */
  pageId?: string;
  /** A `BuiltInPageId`: a page that the client composes itself, which the menu may call by another name. */
  builtInPage?: string;
  enableContribute?: boolean;
  enableAskTheExpert?: boolean;
  disableRefresh?: boolean;
};

export const pageComposer = (header: PageHeader, widgets: WidgetDescriptor[], pageType: PageType): ComposedPage => ({
  UUID: generateUUID(),
  header,
  widgets,
  pageType,
  ...(pageType === PageType.MODAL && { transition: MODAL_TRANSITION }),
});
