import { Keyboard } from 'react-native';

import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { t } from 'App/I18n/i18n';
import type { Author } from 'App/Mappers/Assignment/records';
import type { User } from 'App/Mappers/Session/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLinkPreview } from 'App/Requests/useLinkPreview';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { toFullName } from 'App/Utils/Basics/TextHelpers';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { EvaluationView } from './EvaluationView';
import { ReplyBar } from './ReplyControls';
import { useReply } from './useReply';

const toAuthor = ({ firstname = '', lastname = '', username = '', avatar }: Partial<User>): Author => ({
  firstname,
  lastname,
  fullname: toFullName({ firstname, lastname }) || username,
  avatar: buildUrlWithProtocol(avatar?.remote ?? ''),
});

/** One submission with what the instructor has made of it. */
export const AssignmentEvaluationScreen = ({ route }: ScreenProps<typeof Screen.ASSIGNMENT_EVALUATION>) => {
  const { submission } = route.params;
  const leave = useLeave();
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const preview = useLinkPreview(submission.videoUrl);
  const reply = useReply(route.params.loId, submission);
  const close = () => {
    Keyboard.dismiss();
    reply.askFirst(leave);
  };

  return (
    <Skeleton
      type="Navigation"
      title={t('mobile.Assignment Evaluation')}
      homeIcon="close"
      onHomePress={close}
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <KeyboardAvoidingContainer>
        <EvaluationView submission={submission} learner={toAuthor(user ?? {})} cover={preview?.image} reply={reply} />
        {reply.isBarOpen && <ReplyBar reply={reply} />}
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};
