import { UploadFileHookComponent } from 'App/Components/Inputs/Uploader';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { SubmissionFields } from '../shared/SubmissionFields';
import { SubmissionForm } from '../shared/SubmissionForm';
import { useSubmissionTexts } from '../shared/useSubmissionTexts';
import { useSubmissionFiles } from './useSubmissionFiles';

/** Hands in the file that was picked in the player, and more where the assignment takes several. */
export const AssignmentFileScreen = ({ route }: ScreenProps<typeof Screen.ASSIGNMENT_FILE>) => {
  const { firstFile, allowMultipleUploads } = route.params;
  const { fields, hasFiles, isUploading, fileNames } = useSubmissionFiles(firstFile, allowMultipleUploads);
  const texts = useSubmissionTexts();

  return (
    <SubmissionForm
      loId={route.params.loId}
      title={t('mobile.Upload Photo/Video/Document')}
      submission={{ name: texts.name, description: texts.description, fileNames }}
      isReady={hasFiles && !isUploading}
      hasContent={hasFiles}
      leavingWarning={t('mobile.Active uploads will be interrupted, and you will need to upload the files again')}
    >
      <TypographyText typography="title_05" role="heading">
        {t('project._PRJFILES')}
      </TypographyText>
      {fields.map((field) => (
        <UploadFileHookComponent key={field.id} {...field} />
      ))}
      <SubmissionFields texts={texts} />
    </SubmissionForm>
  );
};
