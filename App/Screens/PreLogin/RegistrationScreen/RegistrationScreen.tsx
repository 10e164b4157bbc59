import { useEffect } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { initRegistration } from 'App/Store/Registration/actions';

import { FormInputLoader } from '../shared/FormInputLoader';
import { RegistrationView } from './RegistrationView';
import type { Navigation } from './useConsents';
import { useRegistration } from './useRegistration';

const RegistrationForm = ({ navigation }: { navigation: Navigation }) => (
  <RegistrationView model={useRegistration(navigation)} />
);

/** A visitor makes an account. There is no form before the platform has said what must be accepted with it. */
export const RegistrationScreen = ({ navigation }: ScreenProps<typeof Screen.REGISTRATION>) => {
  const [load, status] = useLoad(initRegistration);
  const prepare = useSteady(() => load({ onMaintenance: () => navigation.navigate(Screen.ACCESS_DENIED) }));
  useEffect(() => prepare(), [prepare]);
  return (
    <Skeleton
      type="Navigation"
      title={t('standard._REGISTER')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
      offlineBannerType="BottomBanner"
    >
      <LoadState status={status} isEmpty={status !== 'ready'} outline={<FormInputLoader />} onTryAgain={prepare}>
        <RegistrationForm navigation={navigation} />
      </LoadState>
    </Skeleton>
  );
};
