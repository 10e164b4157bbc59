import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import { uploadFieldRow } from '../core/uploadFieldRow';
import * as Actions from './actions';

export const registrationTaskRows = [
  taskRow({
    on: Actions.SET_ADDITIONAL_FIELDS_REQUEST,
    run: notBuiltYet<typeof Actions.setAdditionalFields>(Actions.setAdditionalFieldsFailure),
  }),
  taskRow({
    on: Actions.GET_ADDITIONAL_FIELDS_REQUEST,
    run: notBuiltYet<typeof Actions.getAdditionalFields>(Actions.getAdditionalFieldsFailure),
  }),
  taskRow({
    on: Actions.GET_DROPDOWN_BRANCH_CODE_REQUEST,
    run: notBuiltYet<typeof Actions.getDropdownBranchCode>(Actions.getDropdownBranchCodeFailure),
  }),
  taskRow({ on: Actions.REGISTER_REQUEST, run: notBuiltYet<typeof Actions.register>(Actions.registerFailure) }),
  taskRow({
    on: Actions.QUICK_REGISTER_REQUEST,
    run: notBuiltYet<typeof Actions.quickRegister>(Actions.quickRegisterFailure),
  }),
  uploadFieldRow({
    on: Actions.UPLOAD_FILE_ADDITIONAL_FIELDS_REQUEST,
    abortOn: [Actions.UPLOAD_FILE_ADDITIONAL_FIELDS_ABORT],
    collection: 'field',
    failure: Actions.uploadFileInAdditionalFieldsFailure,
  }),
  taskRow({
    on: Actions.CONFIRM_EMAIL_REQUEST,
    run: notBuiltYet<typeof Actions.confirmEmail>(Actions.confirmEmailFailure),
    cancelOn: Actions.CONFIRM_EMAIL_CANCEL,
  }),
  taskRow({
    on: Actions.INIT_REGISTRATION_REQUEST,
    run: notBuiltYet<typeof Actions.initRegistration>(Actions.initRegistrationFailure),
    cancelOn: Actions.INIT_REGISTRATION_CANCEL,
  }),
];
