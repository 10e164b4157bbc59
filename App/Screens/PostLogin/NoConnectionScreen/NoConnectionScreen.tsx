import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { SlatePage } from 'App/Screens/PreLogin/shared/SlatePage';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { closeNetworkNotice, setNetworkError, setOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** Lies over the signed-in stack while requests fail for lack of a connection. */
export const NoConnectionScreen = () => {
  const dispatch = useAppDispatch();
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);

  const onClosePress = () => dispatch(closeNetworkNotice());
  const onOfflinePress = () => {
    dispatch(setOfflineMode());
    // Else this screen would come back with the connection.
    dispatch(setNetworkError(false));
  };

  return (
    <Skeleton
      type="Navigation"
      title={t('webapp.Check your connection')}
      homeIcon="close"
      onHomePress={onClosePress}
      backgroundColor={ColorsHelper.get('color_dialog_background_light')}
    >
      <SlatePage
        slate={{
          type: 'svg',
          svg: 'InternetLost',
          title: t('mobile.No internet connection'),
          subtitle: t('mobile.PAGE_CANNOT_BE_LOADED_TRY_TO_REFRESH'),
        }}
      >
        {isOfflineEnabled && (
          <Button.Raised fullWidth textStyle="uppercase" label={t('mobile.Switch Offline')} onPress={onOfflinePress} />
        )}
      </SlatePage>
    </Skeleton>
  );
};
