import type { PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { t } from 'App/I18n/i18n';
import { toSubmissionTrack } from 'App/Mappers/Assignment/mappers';
import type { NewSubmission } from 'App/Mappers/Assignment/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { useAssignmentTrack } from './useAssignmentTrack';

interface SubmissionFormProps {
  loId: string;
  title: string;
  submission: NewSubmission;
  /** The link or the files can be handed in; the name is checked here. */
  isReady: boolean;
  /** Leaving loses something, and asks first. */
  hasContent: boolean;
  leavingWarning?: string;
}

/** The screen around the fields of a new submission: it hands them in, and closes then. */
export const SubmissionForm = ({
  loId,
  title,
  submission,
  isReady,
  hasContent,
  leavingWarning,
  children,
}: PropsWithChildren<SubmissionFormProps>) => {
  const leave = useLeave();
  const [send, isSubmitting] = useAssignmentTrack(loId);

  const submit = () => {
    Keyboard.dismiss();
    send(toSubmissionTrack(submission), leave);
  };
  const askFirst = useUnsentWork(hasContent, { isSending: isSubmitting, warning: leavingWarning });
  const close = () => {
    Keyboard.dismiss();
    askFirst(leave);
  };

  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="close"
      onHomePress={close}
      onLoading={isSubmitting}
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaDisabledEdges={['bottom']}
    >
      <KeyboardAvoidingContainer>
        <FormScroll>{children}</FormScroll>
        <BottomAction.Single
          label={t('standard.submit my assignment')}
          testID="submit-button"
          disabled={!isReady || submission.name.trim() === '' || isSubmitting}
          onPress={submit}
        />
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};
