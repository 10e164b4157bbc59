import { Button } from 'App/Components/Buttons/Button';
import { SnackbarContext, useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { SlatePage } from 'App/Screens/PreLogin/shared/SlatePage';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { closeNetworkNotice, resumeRequests, setNetworkError, setOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/**
 * Lies over the signed-in stack while requests fail for lack of a connection. It goes by itself when the connection is back.
 * Offline mode leaves all that is open, so it is offered only where something is on the device.
 */
export const NoConnectionScreen = () => {
  const dispatch = useAppDispatch();
  const snackbar = useSnackbarContext();
  const canLearnOffline = useAppSelector(
    (state) => AppConfigReducerSelectors.isOfflineEnabled(state) && DownloadReducerSelectors.hasDownloads(state),
  );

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
        {/* The message that follows has to leave the button free that was pressed below the notice. */}
        <SnackbarContext value={{ ...snackbar, notePress: () => undefined }}>
          <Button.Raised
            fullWidth
            textStyle="uppercase"
            label={t('standard.Try again')}
            onPress={() => dispatch(resumeRequests())}
          />
        </SnackbarContext>
        {canLearnOffline && (
          <Button.Outlined
            fullWidth
            textStyle="uppercase"
            label={t('mobile.Switch Offline')}
            onPress={onOfflinePress}
          />
        )}
      </SlatePage>
    </Skeleton>
  );
};
