import { createReducer } from '@reduxjs/toolkit';

export interface RegistrationState {
  sendingRequest: boolean;
}

const initialState: RegistrationState = { sendingRequest: false };

export const registrationReducer = createReducer(initialState, () => {});
