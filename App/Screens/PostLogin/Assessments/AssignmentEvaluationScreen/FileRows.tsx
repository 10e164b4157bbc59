import { useNavigation } from '@react-navigation/native';

import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { t } from 'App/I18n/i18n';
import type { SubmissionFile } from 'App/Mappers/Assignment/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { useAppSelector } from 'App/Store/hooks';
import { downloadAssignmentFileRequest } from 'App/Store/LearningObject/actions';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';
import { getFileExtensionFromUrl } from 'App/Utils/Device/FileHelpers';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';

const isPdf = (url: string) => getFileExtensionFromUrl(url).toLowerCase() === 'pdf';

/** A press saves a file and opens it: a PDF in the client, anything else in another app. One file loads at a time. */
export const FileRows = ({ files }: { files: readonly SubmissionFile[] }) => {
  const navigation = useNavigation<ScreenNavigation>();
  const loading = useAppSelector(LOReducerSelectors.getLoadingAssignmentFiles);
  const [download] = useRequest(downloadAssignmentFileRequest);

  const open = ({ url, filename }: SubmissionFile) => {
    if (!url || !filename) return;
    download(url, filename, {
      onSuccess: ({ uri, name }) =>
        isPdf(url)
          ? navigation.navigate(Screen.PDF_PLAYER_SCREEN, {
              source: { uri },
              title: name,
              transition: MODAL_TRANSITION,
            })
          : void ShareHelper.openFile(uri),
    });
  };

  return files
    .map((file, index) => ({ file, title: `${t('app5813.File')} ${index + 1}` }))
    .map(({ file, title }) => (
      <ListAvatarItem
        key={title}
        type="action"
        title={title}
        description={file.filename}
        avatarIcon={isPdf(file.url) ? 'pdf' : 'file'}
        avatarIsRounded={false}
        rightIcon={isPdf(file.url) ? 'eye' : 'download'}
        spinner={loading.includes(file.url)}
        disabled={loading.length > 0}
        onPressMain={() => open(file)}
        onPressRightIcon={() => open(file)}
      />
    ));
};
