import { View } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { addNewContributeMedia } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { ContributeForm } from '../shared/ContributeForm';
import { ContributeLayout } from '../shared/ContributeLayout';
import { useContributeForm } from '../shared/useContributeForm';
import { useFirstStep } from '../shared/useFirstStep';
import { ImagePreviewer, VideoPreviewer } from './previewers';

/** Shares a photo or a video from the camera or the gallery. */
export const ContributeMediaScreen = ({ route, navigation }: ScreenProps<typeof Screen.CONTRIBUTE_MEDIA_NEW>) => {
  const { filePath, mimeType, source } = route.params;
  const fileName = route.params.fileName || filePath.slice(filePath.lastIndexOf('/') + 1);
  const isVideo = mimeType.startsWith('video');

  const form = useContributeForm();
  const { uploadKey, ...step } = useFirstStep({
    toRequest: (common) =>
      addNewContributeMedia({
        ...common,
        contributeRequest: { ...form.details, fileName, filePath, mimeType, source },
      }),
    asset: { type: isVideo ? 'video' : 'image', isPrivate: form.details.isPrivate, filePath, source },
    isDirty: form.hasText,
  });
  const progress = useAppSelector(
    (state) =>
      ContributeReducerSelectors.getAssetsInUploading(state).find(({ key }) => key === uploadKey)?.progress ?? 0,
  );
  const play = () => navigation.navigate(Screen.SIMPLE_VIDEO, { transition: MODAL_TRANSITION, uri: filePath });

  return (
    <ContributeLayout {...step} title={t('standard.Share a File')} isNextEnabled={form.isComplete} progress={progress}>
      <View testID="contribute_media_preview">
        {isVideo ? <VideoPreviewer uri={filePath} onFullScreen={play} /> : <ImagePreviewer uri={filePath} />}
      </View>
      <ContributeForm {...form} />
    </ContributeLayout>
  );
};
