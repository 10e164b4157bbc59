import { useEffect } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { fileRepositoryReset, getCourseFileAbort, getCourseFilesTree } from 'App/Store/FileRepository/actions';
import { FileRepositoryReducerSelectors } from 'App/Store/FileRepository/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { FILE_REPOSITORY_ROOT_FOLDER } from 'App/Utils/Constants/courses';

import { FileRepositoryView } from './FileRepositoryView';
import { useOpenEntry } from './useOpenEntry';

/** One folder of a course's files. Each folder within it opens as a screen of its own. */
export const FileRepositoryScreen = ({ navigation, route: { params } }: ScreenProps<typeof Screen.FILE_REPOSITORY>) => {
  const { courseId, nodeId, title = '' } = params;
  const isRoot = nodeId === FILE_REPOSITORY_ROOT_FOLDER;
  const dispatch = useAppDispatch();
  const confirm = useConfirm();
  const items = useAppSelector((state) => FileRepositoryReducerSelectors.getItems(state, courseId, nodeId));
  const itemInDownload = useAppSelector(FileRepositoryReducerSelectors.getItemInDownload);
  const progress = useAppSelector(DownloadReducerSelectors.getGenericFileProgress);
  const { openEntry, download } = useOpenEntry(navigation, courseId);

  const [fetchFolder, status] = useLoad(getCourseFilesTree);
  const load = useSteady(() => fetchFolder(courseId, nodeId));
  const isLoaded = items !== undefined;
  // Another visit of the repository, in a screen above this one, forgets the folders when it ends.
  useEffect(() => {
    if (!isLoaded) load();
  }, [isLoaded, load]);

  const getStatus = () => {
    if (isLoaded) return 'ready';
    return status === 'failed' ? 'failed' : 'loading';
  };

  useEffect(() => (isRoot ? () => void dispatch(fileRepositoryReset()) : undefined), [isRoot, dispatch]);
  const isLosingDownload = isRoot && itemInDownload !== undefined;
  // A swipe could not be asked.
  useEffect(() => navigation.setOptions({ gestureEnabled: !isLosingDownload }), [navigation, isLosingDownload]);
  const leave = () => {
    if (!isLosingDownload) return navigation.goBack();
    confirm({
      title: t('mobile.Interruption of Active Download'),
      content: t(
        'mobile.If you leave the page, the active download will be interrupted, and you will need to download the file again',
      ),
      label: t('app5813.Got it'),
      action: () => navigation.goBack(),
    });
  };

  return (
    <FileRepositoryView
      title={isRoot ? t('standard.File repository area') : title}
      items={items ?? []}
      status={getStatus()}
      itemInDownload={itemInDownload}
      progress={progress}
      onTryAgain={load}
      onPressItem={openEntry}
      onPressDownload={download}
      onPressStop={() => dispatch(getCourseFileAbort())}
      onBackPress={leave}
    />
  );
};
