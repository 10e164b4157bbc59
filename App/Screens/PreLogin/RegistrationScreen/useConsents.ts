import { useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from 'App/I18n/i18n';
import { toPolicyFields, toPolicyRequest, toTermsFields } from 'App/Mappers/Policy/fields';
import { toTermsAndConditionsRequest } from 'App/Mappers/TermsAndConditions/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { useAppSelector } from 'App/Store/hooks';
import { PolicyReducerSelectors } from 'App/Store/Policy/selectors';
import { TermsAndConditionsReducerSelectors } from 'App/Store/TermsAndConditions/selectors';

import type { PrivacyLink } from '../shared/Privacy';
import { usePolicyFields } from '../shared/usePolicyFields';
import { useRegionalDocuments } from '../shared/useRegionalDocuments';

export type Navigation = ScreenProps<typeof Screen.REGISTRATION>['navigation'];

const reading = { transition: MODAL_TRANSITION, isMandatoryScreen: false } as const;

/** The edition for mainland China asks for its own two documents too. The platform never hears of that. */
const useRegionalConsents = () => {
  const { onPressPolicy, onPressTerms } = useRegionalDocuments();
  const [accepted, setAccepted] = useState({ policy: false, terms: false });
  if (!RemoteConfig.get('APP_IN_CHINA_ENABLED')) return [];
  const toRow = (name: keyof typeof accepted, document: string, onOpen: () => void) => ({
    document,
    onOpen,
    isAccepted: accepted[name],
    onToggle: () => {
      Keyboard.dismiss();
      setAccepted((all) => ({ ...all, [name]: !all[name] }));
    },
  });
  return [
    toRow('policy', t('standard.Privacy Policy'), onPressPolicy),
    toRow('terms', t('mobile.User Agreements'), onPressTerms),
  ];
};

/** What a visitor has to accept with a registration. */
export const useConsents = (navigation: Navigation) => {
  const policy = useAppSelector(PolicyReducerSelectors.getPolicy);
  const terms = useAppSelector(TermsAndConditionsReducerSelectors.getTermsAndConditions);
  const policyTicks = usePolicyFields(policy ? toPolicyFields(policy) : []);
  const termsTicks = usePolicyFields(terms ? toTermsFields(terms) : []);

  const policyLink: PrivacyLink | undefined = policy?.policyData.body
    ? {
        label: t('standard.View Privacy Policy'),
        testID: 'button-policy',
        onPress: () => navigation.navigate(Screen.POLICY, { ...reading, policy }),
      }
    : undefined;
  const termsLink: PrivacyLink | undefined = terms?.body
    ? {
        label: t('standard.View Terms & Conditions'),
        testID: 'button-terms_and_conditions',
        onPress: () => navigation.navigate(Screen.TERMS_AND_CONDITIONS, { ...reading, termsAndConditions: terms }),
      }
    : undefined;

  return {
    groups: [
      { ticks: policyTicks, link: policyLink },
      { ticks: termsTicks, link: termsLink },
    ],
    regional: useRegionalConsents(),
    /** The policy counts once, however many of its boxes are empty. */
    missing: [policyTicks, termsTicks].filter(({ missing }) => missing > 0).length,
    answers: {
      policy: policy && toPolicyRequest(policy, policyTicks.fields),
      termsConditions: terms && toTermsAndConditionsRequest(terms.id),
    },
  };
};
