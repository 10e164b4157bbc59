import type { ReactNode } from 'react';

import type { LinkFilters } from 'App/Navigation/LinkFilters';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import type { MenuItem } from 'App/Mappers/SessionMappers';
import type { ModalDialogFunctions } from 'App/Utils/Overlays.types';

export interface NavigationParams {
  navigation: Pick<ScreenNavigation, 'navigate' | 'push' | 'replace' | 'reset'>;
}

type Dialogs = Pick<ModalDialogFunctions, 'showModalDialog' | 'hideModalDialog'>;

/** Everything about the calling screen that a link needs; the same for all of its links. */
export interface LinkContext extends Dialogs {
  navigationParams: NavigationParams;
  /** The address by which the learner reached the platform. */
  aliasDomain: string;
  /** The learner's `menuItemsMobile`. */
  menuItems: readonly MenuItem[];
  setRootScreen: (rootScreen: typeof Screen.PAGE_SCREEN, selectedPage: string) => void;
  /** The learner has switched to offline mode; says nothing of the connection. */
  offlineMode: boolean;
  /** The body of the dialog for links that lead nowhere. */
  content: ReactNode;
}

export interface LinkRequest extends LinkContext {
  /** As the text has it: an address with or without scheme, or a path of the platform. */
  destinationUrl: string;
  /** An outside page opens in the device's browser instead of a web view. */
  openInANewTabWindow: boolean;
}

export type ContentType = 'asset' | 'playlist' | 'course' | 'lp' | 'otj' | 'latestContent' | 'catalog';

export interface ContentReference {
  idContent: string;
  /** The learning object of a course, or the course of a learning plan. */
  idObject?: string | undefined;
  /** The learning object of a learning plan's course. */
  idLo?: string | undefined;
  idSession?: string | undefined;
  /** The filters of a catalogue. */
  additionalData?: LinkFilters | undefined;
}

/** Leads the learner to what a link in a text, a picture or a card names. */
export const NavigationHelper = {
  async openInternalOrExternalLink(_request: LinkRequest): Promise<void> {},
  navigateToContent(_params: NavigationParams, _type: ContentType, _reference: ContentReference): void {},
};
