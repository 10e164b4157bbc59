import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { uploadAvatarSagas } from './avatar';
import { deleteAccountSagas, getAccountDeletionRequestDataSagas } from './deletion';
import { changePasswordSaga } from './password';
import { getUserProfileFieldsSagas, saveUserProfileFields } from './profileFields';

export const accountTaskRows = [
  taskRow({ on: Actions.CHANGE_PASSWORD_REQUEST, run: changePasswordSaga }),
  taskRow({ on: Actions.DELETE_ACCOUNT_REQUEST, run: deleteAccountSagas }),
  taskRow({ on: Actions.FETCH_ACCOUNT_DELETION_DATE_REQUEST, run: getAccountDeletionRequestDataSagas }),
  taskRow({ on: Actions.GET_USER_PROFILE_FIELDS, run: getUserProfileFieldsSagas }),
  taskRow({ on: Actions.UPDATE_USER_PROFILE_FIELDS, run: saveUserProfileFields }),
  taskRow({ on: Actions.UPLOAD_AVATAR_REQUEST, run: uploadAvatarSagas, mode: 'every' }),
];
