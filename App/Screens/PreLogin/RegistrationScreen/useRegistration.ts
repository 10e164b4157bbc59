import { CommonActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { register } from 'App/Api/RegistrationApi';
import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { FieldMessage, RegistrationRequest, RegistrationResponse } from 'App/Mappers/Registration/records';
import type { FieldEntries } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { Locales } from 'App/Platform/Locales';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { visitorCall } from 'App/Store/core/platformCall';
import { useAppDispatch, useAppSelector, useAppStore } from 'App/Store/hooks';
import { getAdditionalFields, quickRegister } from 'App/Store/Registration/actions';
import { RegistrationReducerSelectors } from 'App/Store/Registration/selectors';
import type { RootState } from 'App/Store/rootReducer';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { BASIC_FIELD_FIRSTNAME_ID, BASIC_FIELD_LASTNAME_ID } from 'App/Utils/Constants/fields';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { isClientError, isPassing } from 'App/Utils/Errors/ErrorHelpers';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { FieldId, sortMessages } from './basicFields';
import { useBasicFields } from './useBasicFields';
import { type Navigation, useConsents } from './useConsents';

const mayChooseTimeZone = (state: RootState) =>
  AppConfigReducerSelectors.getTimezoneAllowUserOverrideSetting(state) &&
  !AppConfigReducerSelectors.getAllowOnlyPasswordChangeSetting(state);

/** The form and its second page give way, so that no back key leads to an account that exists. */
const showThanks = (navigation: Navigation, params: { email: string; confirmationNeeded: boolean }) =>
  navigation.dispatch((state) => {
    const form = state.routes.findIndex(({ name }) => name === Screen.REGISTRATION);
    const routes = [...state.routes.slice(0, form), { name: Screen.REGISTRATION_COMPLETED, params }];
    return CommonActions.reset({ ...state, index: form, routes });
  });

export type RegistrationModel = ReturnType<typeof useRegistration>;

/** Checks and sends the quick form or the full one, which may go on with additional fields. */
export const useRegistration = (navigation: Navigation) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { showSnackbar, hideSnackbar } = useSnackbarContext();
  const confirm = useConfirm();
  const showNotice = useNotice();
  const isQuick = useAppSelector(AppConfigReducerSelectors.getAllowQuickRegistration);
  const isReadingFields = useAppSelector(RegistrationReducerSelectors.isSendingRequest);
  const hasAdditionalFields = useAppSelector(RegistrationReducerSelectors.getAdditionalFields).length > 0;
  const [sendFull, isSendingFull] = useRequest(visitorCall(register));
  const [sendQuick, isSendingQuick] = useRequest(quickRegister);
  const [readFieldsAgain] = useRequest(getAdditionalFields);
  const [mandatoryErrorsCount, setMandatoryErrorsCount] = useState(0);
  const scroll = useRef<FormScrollHandle>(null);
  const entries = useRef<FieldEntries>({ values: {}, files: {} });
  const areFieldsKnown = useRef(true);
  /** A registration went unanswered, so the account may exist. */
  const isAnswerLost = useRef(false);

  // A half-typed code may fail at each key, so that is not told.
  const form = useBasicFields((branch) => {
    areFieldsKnown.current = false;
    dispatch(getAdditionalFields(branch, { onSuccess: () => void (areFieldsKnown.current = true) }));
  });
  const consents = useConsents(navigation);
  const getEmail = () => form.getValues()[FieldId.EMAIL]?.trim() ?? '';

  const tellError = (label: string) => showSnackbar({ label, duration: 'LONG', mode: 'ERROR', actionType: 'NONE' });
  const onError = ({ code, message }: TaskFailure) => {
    if (code === ErrorCodes.CONNECTION_ERROR) tellError(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'));
    else tellError((isQuick && message) || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));
  };
  const onMaintenance = () => navigation.navigate(Screen.ACCESS_DENIED);

  const askToSignIn = (refusal: string) => {
    hideSnackbar();
    confirm({
      title: refusal,
      content: t('mobile.Your registration may already have arrived, Check your email or try to sign in'),
      label: t('mobile.Go to login'),
      action: navigation.goBack,
    });
  };

  const onRegistrationFailure = (messages: readonly FieldMessage[]) => {
    if (!navigation.isFocused()) navigation.popTo(Screen.REGISTRATION);
    const { general, byField } = sortMessages(messages);
    const [first] = Object.values(byField);
    const taken = byField[FieldId.USERNAME] ?? byField[FieldId.EMAIL];
    if (general) showNotice({ title: general });
    if (isAnswerLost.current && taken) askToSignIn(taken);
    else if (first) tellError(`${t('standard.Missing required fields or invalid fields data provided')}\n${first}`);
    form.showErrors(byField);
    scroll.current?.scrollToTop();
  };

  const callbacks: ActionCallbacks<RegistrationResponse> = {
    onSuccess: ({ message, confirmationNeeded }) => {
      // The connection is back.
      hideSnackbar();
      const isLedOn = isQuick && (!navigation.isFocused() || SessionReducerSelectors.isUserLoggedIn(store.getState()));
      if (message.length > 0) onRegistrationFailure(message);
      else if (!isLedOn) showThanks(navigation, { email: getEmail(), confirmationNeeded });
    },
    onError: (failure) => {
      // The quick form hears here that the account exists.
      const isRefused = isQuick && isClientError(failure.code);
      if (isAnswerLost.current && isRefused && failure.message) askToSignIn(failure.message);
      else onError(failure);
      isAnswerLost.current ||= isPassing(failure.code);
    },
    onMaintenance,
  };

  const getRequest = (): RegistrationRequest => {
    const values = form.getValues();
    return {
      ...consents.answers,
      userId: values[FieldId.USERNAME],
      email: getEmail(),
      firstname: values[BASIC_FIELD_FIRSTNAME_ID],
      lastname: values[BASIC_FIELD_LASTNAME_ID],
      password: values[FieldId.PASSWORD] ?? '',
      language: values[FieldId.LANGUAGE] ?? '',
      branchCode: values[FieldId.BRANCH],
      timezone: mayChooseTimeZone(store.getState()) ? Locales.getTimeZone() : undefined,
      userFields: [],
    };
  };

  const send = () => {
    trackUserActivity('BF_1_10_Self_registration_with_PP');
    if (isQuick) sendQuick({ ...consents.answers, email: getEmail() }, callbacks);
    else sendFull(getRequest(), callbacks);
  };

  const openSecondPage = () =>
    navigation.navigate(Screen.ADDITIONAL_USER_FIELDS, {
      registrationStep: true,
      registrationRequest: getRequest(),
      registrationStepCallback: callbacks,
      entries: entries.current,
      keepEntries: (newest) => void (entries.current = newest),
    });

  const goOn = () => {
    const hasFields = RegistrationReducerSelectors.getAdditionalFields(store.getState()).length > 0;
    if (hasFields && !isQuick) openSecondPage();
    else send();
  };

  const onSubmit = () => {
    Keyboard.dismiss();
    const count = form.markMissing() + consents.missing;
    setMandatoryErrorsCount(count);
    if (count > 0) scroll.current?.scrollToTop();
    else if (areFieldsKnown.current) goOn();
    else {
      readFieldsAgain(form.getValues()[FieldId.BRANCH], {
        onSuccess: goOn,
        // The answer to the registration says what is wrong with a code that the platform refuses.
        onError: (failure) => (isClientError(failure.code) ? send() : onError(failure)),
        onMaintenance,
      });
    }
  };

  return {
    scroll,
    inputs: form.inputs,
    consents,
    mandatoryErrorsCount: Math.min(mandatoryErrorsCount, form.missing + consents.missing),
    hasSecondPage: hasAdditionalFields && !isQuick,
    isBusy: isReadingFields || isSendingFull || isSendingQuick,
    onSubmit,
  };
};
