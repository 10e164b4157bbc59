import { Button } from 'App/Components/Buttons/Button';
import { SnackbarContext, useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { SlatePage } from 'App/Screens/PreLogin/shared/SlatePage';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { closeNetworkNotice, goOffline, resumeRequests } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** Lies over the signed-in stack while requests fail for lack of a connection. It goes by itself when the connection is back. */
export const NoConnectionScreen = () => {
  const dispatch = useAppDispatch();
  const snackbar = useSnackbarContext();
  const canLearnOffline = useAppSelector(AppConfigReducerSelectors.canLearnOffline);

  const onClosePress = () => dispatch(closeNetworkNotice());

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
            onPress={() => dispatch(goOffline())}
          />
        )}
      </SlatePage>
    </Skeleton>
  );
};
