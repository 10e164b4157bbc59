import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { setNetworkError, setOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

/** Lies over the signed-in stack while requests fail for lack of a connection. */
export const NoConnectionScreen = () => {
  const dispatch = useAppDispatch();
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);

  const onClosePress = () => dispatch(setNetworkError(false));
  const onOfflinePress = () => {
    dispatch(setOfflineMode());
    // Else this screen would come back with the connection.
    dispatch(setNetworkError(false));
  };

  return (
    <Skeleton type="Navigation" title={t('webapp.Check your connection')} homeIcon="close" onHomePress={onClosePress}>
      <View style={[styles.body, { backgroundColor: ColorsHelper.get('color_dialog_background_light') }]}>
        <BlankSlate
          type="svg"
          svg="InternetLost"
          size="medium"
          title={t('mobile.No internet connection')}
          subtitle={t('mobile.PAGE_CANNOT_BE_LOADED_TRY_TO_REFRESH')}
        />
        {isOfflineEnabled && (
          <View style={styles.button}>
            <Button.Raised
              fullWidth
              textStyle="uppercase"
              label={t('mobile.Switch Offline')}
              onPress={onOfflinePress}
            />
          </View>
        )}
      </View>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.md },
  button: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, marginTop: 20, paddingHorizontal: Spacing.md },
});
