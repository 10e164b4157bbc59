import * as AppConfigActions from '../AppConfig/actions';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import { uploadAvatarSagas } from './avatar';
import { deleteAccountSagas, getAccountDeletionRequestDataSagas } from './deletion';
import { changePasswordSaga, resetPasswordSaga } from './password';
import { getUserProfileFieldsSagas, saveUserProfileFields } from './profileFields';

export const accountTaskRows = [
  taskRow({ on: AppConfigActions.RESET_PASSWORD_REQUEST, run: resetPasswordSaga }),
  taskRow({ on: AppConfigActions.CHANGE_PASSWORD_REQUEST, run: changePasswordSaga }),
  taskRow({ on: AppConfigActions.DELETE_ACCOUNT_REQUEST, run: deleteAccountSagas }),
  taskRow({ on: AppConfigActions.FETCH_ACCOUNT_DELETION_DATE_REQUEST, run: getAccountDeletionRequestDataSagas }),
  taskRow({ on: SessionActions.GET_USER_PROFILE_FIELDS, run: getUserProfileFieldsSagas }),
  taskRow({ on: SessionActions.UPDATE_USER_PROFILE_FIELDS, run: saveUserProfileFields }),
  taskRow({ on: SessionActions.UPLOAD_AVATAR_REQUEST, run: uploadAvatarSagas, mode: 'every' }),
];
