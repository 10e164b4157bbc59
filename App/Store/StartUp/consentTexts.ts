import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as PolicyApi from 'App/Api/PolicyApi';
import * as TermsAndConditionsApi from 'App/Api/TermsAndConditionsApi';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains } from '../core/sessionHelpers';
import { updatePolicy } from '../Policy/actions';
import * as TermsAndConditionsActions from '../TermsAndConditions/actions';

/** The platform says "0" or nothing where it has no such text. */
const exists = (id: string): boolean => id !== '' && id !== '0';

/** Reads the platform's privacy policy, which the registration forms show. */
export function* updatePrivacyPolicy(): SagaGenerator<void> {
  const id = yield* select(AppConfigReducerSelectors.getPolicyId);
  if (!exists(id)) return;
  const { aliasDomain } = yield* safeGetDomains();
  const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  yield* put(updatePolicy(yield* call(PolicyApi.getPolicy, { baseUrl: aliasDomain }, { policyId: id, language })));
}

/** The same for the terms and conditions. */
export function* updateTermsAndConditions(): SagaGenerator<void> {
  const id = yield* select(AppConfigReducerSelectors.getTermsAndConditionId);
  if (!exists(id)) return;
  const { aliasDomain } = yield* safeGetDomains();
  const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  const terms = yield* call(TermsAndConditionsApi.getTermsAndConditions, { baseUrl: aliasDomain }, { id, language });
  yield* put(TermsAndConditionsActions.updateTermsAndConditions(terms));
}
