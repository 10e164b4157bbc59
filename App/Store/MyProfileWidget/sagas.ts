import { call } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';

import { widgetTask } from '../core/widgetTask';
import { myProfileActions } from './actions';

export const myProfileWidgetTaskRows = [
  widgetTask(myProfileActions, function* getUserProfileSagas(_question, session) {
    return yield* call(LoginApi.getUserProfile, session);
  }),
];
