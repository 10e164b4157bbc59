import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { PolicyReview } from './PolicyReview';
import { TermsReview } from './TermsReview';

/** What the learner has agreed to, and the way to take it back. */
export const PolicyAndTermsProfileScreen = ({
  navigation,
  route,
}: ScreenProps<typeof Screen.POLICY_AND_TERMS_PROFILE>) => {
  const Review = route.params.content === 'terms' ? TermsReview : PolicyReview;
  return <Review onBack={navigation.goBack} />;
};
