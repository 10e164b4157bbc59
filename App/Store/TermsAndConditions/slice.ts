import { createReducer } from '@reduxjs/toolkit';

export interface TermsAndConditionsState {
  sendingRequest: boolean;
}

const initialState: TermsAndConditionsState = { sendingRequest: false };

export const termsAndConditionsReducer = createReducer(initialState, () => {});
