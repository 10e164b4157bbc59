import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import { assetType } from 'App/Mappers/Asset/records';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { ParallaxLayout } from 'App/Pages/Layouts/Parallax';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { trackAsset } from 'App/Store/Asset/actions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { openGoogleUrl } from 'App/Utils/Device/GoogleApps';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { type AssetPageProps, useAssetPage } from './useAssetPage';

/** Counts a view, and hands the asset to its player or to Google's app. */
const useOpenAsset = ({ asset, navigation }: AssetPageProps) => {
  const dispatch = useAppDispatch();
  const showNotice = useNotice();
  const localMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);

  const openAtGoogle = async (uri: string | undefined) => {
    if (uri) trackUserActivity('BF_8_7_Google_Drive_player');
    if (!uri || !(await openGoogleUrl(uri)))
      showNotice({
        content: t('mobile.This link is not supported by the mobile application'),
        button: t('standard.OK'),
      });
  };

  return () => {
    // The second press of a double one.
    if (!navigation.isFocused()) return;
    const { id, title, description: info, thumbnail = '', localPath = '' } = asset;
    const type = assetType[asset.type] ?? '';
    const sources = localMode ? [{ uri: localPath }] : asset.contents;
    dispatch(trackAsset(id));
    if (type === 'googledrive') void openAtGoogle(sources.find(({ uri }) => uri)?.uri);
    else
      navigation.navigate(Screen.INFORMAL_CONTENT_PLAYER, {
        transition: MODAL_TRANSITION,
        item: { id, type, title, info, sources, thumbnail, hideThumbnails: true },
        localMode,
      });
  };
};

/** An asset that is no video: its picture, its tabs, and the button that opens it. */
export const PicturePage = (props: AssetPageProps) => {
  const { asset, read } = props;
  const { writingButtons, ...page } = useAssetPage(props);
  const open = useOpenAsset(props);
  const label = t('mobile.Open this asset');
  return (
    <>
      <ParallaxLayout
        {...page}
        title={asset.title}
        type={String(asset.type)}
        typeLabel={Labels.get('asset', asset.type)}
        imageUrl={asset.thumbnail || undefined}
        onBackPress={read.leave}
        testID="asset-scrollview"
      />
      <BottomAction.Bar isColumn>
        {writingButtons}
        <Button.Raised label={label} textStyle="uppercase" fullWidth onPress={open} testID={`Asset_Bottom_${label}`} />
      </BottomAction.Bar>
    </>
  );
};
