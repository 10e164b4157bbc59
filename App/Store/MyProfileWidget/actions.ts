import type { UserProfile } from 'App/Mappers/UserProfile/mappers';

import { widgetActions } from '../core/widgetActions';

export const myProfileActions = widgetActions<object, UserProfile>('FETCH_MY_PROFILE_DATA_WIDGET');
