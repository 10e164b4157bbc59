import * as AppConfigActions from '../AppConfig/actions';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import { setAvatarSagas, uploadAvatarSagas } from './avatar';

export const accountTaskRows = [
  taskRow({
    on: AppConfigActions.RESET_PASSWORD_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.resetPassword>(AppConfigActions.resetPasswordFailure),
  }),
  taskRow({
    on: AppConfigActions.CHANGE_PASSWORD_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.changePassword>(AppConfigActions.changePasswordFailure),
  }),
  taskRow({
    on: AppConfigActions.DELETE_ACCOUNT_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.deleteAccount>(AppConfigActions.deleteAccountFailure),
  }),
  taskRow({
    on: AppConfigActions.FETCH_ACCOUNT_DELETION_DATE_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.getAccountDeletionRequestData>(
      AppConfigActions.getAccountDeletionRequestDataFailure,
    ),
  }),
  taskRow({
    on: AppConfigActions.UPDATE_ACCOUNT_DELETION_DATE_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.updateAccountDeletionRequestData>(
      AppConfigActions.updateAccountDeletionRequestDataFailure,
    ),
  }),
  taskRow({
    on: SessionActions.UPDATE_USER_PROFILE_FIELDS,
    run: notBuiltYet<typeof SessionActions.updateUserProfileFields>(SessionActions.updateUserProfileFieldsFailure),
  }),
  taskRow({ on: SessionActions.UPLOAD_AVATAR_REQUEST, run: uploadAvatarSagas, mode: 'every' }),
  taskRow({ on: SessionActions.SET_AVATAR_REQUEST, run: setAvatarSagas, mode: 'every' }),
];
