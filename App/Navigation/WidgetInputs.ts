import type { WidgetSettings } from 'App/Mappers/Pages/widgetSettings';
import type { WidgetType } from 'App/Utils/Constants/pages';

import type { LinkFilters } from './LinkFilters';

/** Where a catalogue widget stands: on a page of the platform, on the drawer's own page, or as one catalogue in full. */
export type CatalogScreenType = 'widget' | 'built-in' | 'see-all';

/** What only the client gives, on the pages that it composes itself. */
interface OwnInputs {
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: {
    /** Somebody else's channel. */
    userUUID?: string | undefined;
  };
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: {
    /** The curated content of other sites. */
    kestrune?: boolean;
    /** The page takes the name of the first channel as its title. */
    shouldSetPageTitle?: boolean;
    isLatestContent?: boolean;
  };
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: {
    /** The choices of the link that opened the page. */
    initialFilters?: LinkFilters | undefined;
  };
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: {
    screenType?: CatalogScreenType;
    /** The one catalogue is an outside provider's. */
    isVirtual?: boolean | undefined;
    initialFilters?: LinkFilters | undefined;
  };
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: { showFilters?: boolean };
  [WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER]: { url: string };
}

type OptionalKey<Settings> = { [Key in keyof Settings]: undefined extends Settings[Key] ? Key : never }[keyof Settings];

/** A page of the client's own leaves out what the platform may leave out. */
type Given<Settings> = Omit<Settings, OptionalKey<Settings>> & Partial<Pick<Settings, OptionalKey<Settings>>>;

type Of<Inputs, Type> = Type extends keyof Inputs ? Inputs[Type] : unknown;

/** What each type of widget is given beside its place on the page: its settings, and what the client adds to them. */
export type WidgetInputs = {
  [Type in WidgetType]: {
    /** The title above the widget; pages that the client composes itself give none. */
    widgetTitle?: string | undefined;
  } & Given<Of<WidgetSettings, Type>> &
    Of<OwnInputs, Type>;
};

/** One widget of a page. */
export type WidgetDescriptor<Type extends WidgetType = WidgetType> = {
  [T in Type]: { type: T; props: WidgetInputs[T] };
}[Type];
