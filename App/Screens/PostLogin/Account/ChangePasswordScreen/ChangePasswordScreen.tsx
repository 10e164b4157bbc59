import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { ChangePasswordForm } from 'App/Screens/PreLogin/shared/Password/ChangePasswordForm';
import { useChangePassword } from 'App/Screens/PreLogin/shared/Password/useChangePassword';
import { Skeleton } from 'App/Skeleton/Skeleton';

export const ChangePasswordScreen = ({ navigation }: ScreenProps<typeof Screen.CHANGE_PASSWORD>) => {
  const tell = useTell();
  const model = useChangePassword({
    onChangePasswordSuccess: () => {
      navigation.goBack();
      tell(t('mobile.Your password has been updated'));
    },
  });
  return (
    <Skeleton
      type="Navigation"
      title={t('profile._CHANGEPASSWORD')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
    >
      <ChangePasswordForm model={model} button={{ label: t('standard.Save Changes'), testID: 'button-save_changes' }} />
    </Skeleton>
  );
};
