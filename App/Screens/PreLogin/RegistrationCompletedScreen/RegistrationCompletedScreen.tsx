import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import type { RouteInputs, ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { REGISTRATION_CODE_MODERATE, REGISTRATION_CODE_SELF } from 'App/Utils/Constants/accounts';

import { SlatePage } from '../shared/SlatePage';

const getWhatFollows = (
  type: string | undefined,
  { email, confirmationNeeded }: RouteInputs[typeof Screen.REGISTRATION_COMPLETED],
) => {
  if (confirmationNeeded && (type === REGISTRATION_CODE_SELF || type === REGISTRATION_CODE_MODERATE)) {
    const text = t(
      'mobile.Your information has been sent successfully, In order to complete your registration, please click the confirmation link in the email that we have sent to',
    );
    return `${text} ${email}`;
  }
  return type === REGISTRATION_CODE_MODERATE
    ? t(
        'standard.Your registration has been confirmed, you will receive an email as soon as the administrator approves it',
      )
    : undefined;
};

/** Takes the place of the form, so the login screen lies right below. */
export const RegistrationCompletedScreen = ({
  navigation,
  route,
}: ScreenProps<typeof Screen.REGISTRATION_COMPLETED>) => {
  const type = useAppSelector(AppConfigReducerSelectors.getRegistrationType);
  return (
    <Skeleton type="Navigation" homeIcon="close" onHomePress={navigation.goBack} offlineBannerType="BottomBanner">
      <SlatePage
        slate={{
          type: 'lottie',
          file: 'EmailSent',
          title: t('mobile.THANK_YOU'),
          subtitle: getWhatFollows(type, route.params),
        }}
      >
        <Button.Raised
          fullWidth
          textStyle="uppercase"
          label={`${t('standard.Go to')} ${t('login.Log in')}`}
          testID="button_back_to_login_after_registration"
          onPress={navigation.goBack}
        />
      </SlatePage>
    </Skeleton>
  );
};
