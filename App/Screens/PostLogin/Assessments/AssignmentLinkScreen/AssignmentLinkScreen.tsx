import { useState } from 'react';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLinkPreview } from 'App/Requests/useLinkPreview';
import {
  ASSIGNMENT_GDRIVE_REGEX,
  ASSIGNMENT_VIMEO_REGEX,
  ASSIGNMENT_WISTIA_REGEX,
  ASSIGNMENT_YOUTUBE_REGEX,
} from 'App/Utils/Urls/Regexes';
import { matchInArray } from 'App/Utils/Urls/UrlHelpers';

import { LinkCover } from '../shared/LinkCover';
import { SubmissionFields } from '../shared/SubmissionFields';
import { SubmissionForm } from '../shared/SubmissionForm';
import { useSubmissionTexts } from '../shared/useSubmissionTexts';

const acceptedLinks = [
  ASSIGNMENT_YOUTUBE_REGEX,
  ASSIGNMENT_VIMEO_REGEX,
  ASSIGNMENT_WISTIA_REGEX,
  ASSIGNMENT_GDRIVE_REGEX,
];

/** Hands in the link to a video or a shared document. */
export const AssignmentLinkScreen = ({ route }: ScreenProps<typeof Screen.ASSIGNMENT_LINK>) => {
  const [typedUrl, setTypedUrl] = useState<string>();
  const url = typedUrl ?? '';
  const isValid = matchInArray(url, acceptedLinks);
  const preview = useLinkPreview(isValid ? url : '');
  const texts = useSubmissionTexts(preview);
  const isRefused = typedUrl !== undefined && !isValid;

  return (
    <SubmissionForm
      loId={route.params.loId}
      title={t('link._ADDLINK')}
      submission={{ name: texts.name, description: texts.description, videoUrl: url }}
      isReady={isValid}
      hasContent={url !== ''}
    >
      <TextInput
        label={t('standard.Link URL')}
        mandatory
        autoCapitalize="none"
        keyboardType="url"
        text={url}
        error={isRefused ? t('mobile.Invalid link, Please add a link from YouTube, Vimeo, Wistia or Google Drive') : ''}
        onChangeText={setTypedUrl}
      />
      {isValid ? (
        <>
          <LinkCover uri={preview?.image} />
          <SubmissionFields texts={texts} />
        </>
      ) : (
        <BlankSlate
          type="svg"
          svg="Courses"
          title={t('link._ADDLINK')}
          subtitle={t('mobile.You can add video links from YouTube, Vimeo, Wistia or Google Drive')}
        />
      )}
    </SubmissionForm>
  );
};
