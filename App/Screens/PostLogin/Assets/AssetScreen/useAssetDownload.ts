import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { AssetDetail } from 'App/Mappers/Asset/records';
import { toRemoveDownloadQuestion } from 'App/Pages/Curation/removeDownloadQuestion';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { downloadAssetRequest, removeInformalContent, stopDownloadAssetRequest } from 'App/Store/Download/actions';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { toFraction } from 'App/Utils/Device/transfers';
import { ActionType } from 'App/Utils/Overlays/ActionType';

/** In hundredths, so that smaller steps draw nothing. None while no download runs. */
const getProgress = (state: RootState, assetId: string) => {
  const entry = DownloadReducerSelectors.getSlice(state).downloadProgress[assetId];
  return entry && Math.round(toFraction({ transferred: entry.progress, total: entry.size }) * 100) / 100;
};

/** The actions of the asset's bar: how its download stands, and the menu that starts, stops or removes it. */
export const useAssetDownload = ({ id, title, isAssetDownloadable }: AssetDetail, leave: () => void) => {
  const dispatch = useAppDispatch();
  const { openActionSheet } = useActionSheetContext();
  const { showGenericErrorSnackbar: onError } = useSnackbarContext();
  const confirm = useConfirm();
  const tell = useTell();
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const isDownloaded = useAppSelector((state) =>
    DownloadReducerSelectors.getSlice(state).assetsDownloaded.includes(id),
  );
  const progress = useAppSelector((state) => getProgress(state, id));

  // Not through `useRequest`: a download outlasts its screen, and its end is still told.
  const report = ({ message }: { message: string }) => tell(message);
  const onRemoved = (result: { message: string }) => {
    report(result);
    if (isOfflineMode) leave();
  };

  const choices = {
    download: {
      title: t('standard._DOWNLOAD'),
      run: () => dispatch(downloadAssetRequest(id, { onSuccess: report, onError })),
    },
    stop: { title: t('mobile.Cancel Download'), run: () => dispatch(stopDownloadAssetRequest(id)) },
    delete: {
      title: t('mobile.Remove from offline content'),
      run: () =>
        confirm(
          toRemoveDownloadQuestion(title, () =>
            dispatch(removeInformalContent(id, title, { onSuccess: onRemoved, onError })),
          ),
        ),
    },
  };
  const offered = isDownloaded ? 'delete' : progress === undefined ? 'download' : 'stop';
  // The download may have ended while the menu was open.
  const choose = useSteady((choice: keyof typeof choices) => {
    if (choice === offered) choices[choice].run();
  });
  const openMenu = () =>
    openActionSheet([
      {
        id: `action::${offered}`,
        type: ActionType.SIMPLE_ACTION,
        icon: offered,
        title: choices[offered].title,
        onPress: () => choose(offered),
      },
    ]);

  const actions: ToolbarAction[] = [];
  if (isDownloaded) actions.push({ type: ToolbarActionType.DOWNLOADED_ACTION, icon: 'phone' });
  else if (progress !== undefined) actions.push({ type: ToolbarActionType.DOWNLOAD_ACTION, progress, theme: 'color' });
  if (isAssetDownloadable && isOfflineEnabled)
    actions.push({ type: ToolbarActionType.SIMPLE_ACTION, icon: 'more-vert', onPress: openMenu });
  return actions;
};
