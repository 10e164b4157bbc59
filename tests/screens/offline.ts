import { WidgetType } from 'App/Utils/Constants/pages';

import { visit } from '../visits/visit';

const NOTHING = 'Whoops, there is nothing here';

visit([
  { widget: { type: WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER, props: {} }, see: NOTHING },
  { widget: { type: WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER, props: {} }, see: NOTHING },
]);
