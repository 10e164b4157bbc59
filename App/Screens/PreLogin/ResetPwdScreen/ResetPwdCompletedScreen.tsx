import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';

import { SlatePage } from '../shared/SlatePage';

export const ResetPwdCompletedScreen = ({ navigation }: ScreenProps<typeof Screen.RESET_PWD_COMPLETED>) => (
  <Skeleton
    type="Navigation"
    title={t('login.Recover Password')}
    homeIcon="arrow-left"
    onHomePress={navigation.goBack}
    offlineBannerType="BottomBanner"
  >
    <SlatePage
      slate={{
        type: 'lottie',
        file: 'EmailSent',
        title: t('login.Reset Link Sent'),
        subtitle: [
          t('mobile.We have sent you an email with the password reset link, Click on the link to reset your password'),
          t(
            'mobile.If you do not receive the password reset email, send a new request making sure you insert the correct email or username',
          ),
        ].join('\n\n'),
      }}
    >
      <Button.Raised
        fullWidth
        textStyle="uppercase"
        label={t('register._LOGIN')}
        testID="button_back_to_login_after_registration"
        onPress={() => navigation.popTo(Screen.LOGIN, {})}
      />
    </SlatePage>
  </Skeleton>
);
