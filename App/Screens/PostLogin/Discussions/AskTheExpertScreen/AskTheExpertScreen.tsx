import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { editCommentItem } from 'App/Api/CommentItemApi';
import { createAskTheExpertQuestion } from 'App/Api/QuestionsApi';
import { Coverable } from 'App/Components/Accessibility/Coverable';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t, toCapitals } from 'App/I18n/i18n';
import { CommentItemType } from 'App/Mappers/Comments/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { createEditor, editorReducer } from '../Mentions/editor';
import { TextAreaMention } from '../Mentions/TextAreaMention';
import { useMention } from '../Mentions/useMention';
import { useQuestionsPage } from './useQuestionsPage';

const createQuestion = platformCall(createAskTheExpertQuestion, { skipNetworkError: true });
const editQuestion = platformCall(editCommentItem, { skipNetworkError: true });

/** A new question to the experts of a channel, or a change to one's own. */
export const AskTheExpertScreen = ({ route, navigation }: ScreenProps<typeof Screen.ASK_THE_EXPERT>) => {
  const { contentAssigned, question, isEditMode } = route.params;
  const edited = isEditMode ? question : undefined;
  const tell = useTell();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const openQuestionsPage = useQuestionsPage();
  const mentionsEnabled = useAppSelector(SessionReducerSelectors.areMentionsEnabled);
  const [editor, dispatch] = useReducer(editorReducer, edited, createEditor);
  const input = useMention(editor, dispatch, mentionsEnabled ? {} : undefined);
  const [firstText] = useState(editor.text);
  const [create, isCreating] = useRequest(createQuestion);
  const [save, isSaving] = useRequest(editQuestion);
  const isSending = isCreating || isSaving;
  const askFirst = useUnsentWork(editor.text !== firstText, { isSending });
  const resume = () => dispatch({ type: 'resumed' });

  const send = () => {
    const written = { text: editor.text, mentions: editor.mentions };
    const callbacks = {
      onSuccess: () => {
        if (edited) trackUserActivity('QA_QUESTION_UPDATED');
        else tell(t('app5813.Your question was added successfully!'));
        openQuestionsPage();
      },
      onError: () => {
        showGenericErrorSnackbar();
        resume();
      },
    };
    if (edited) save({ ...written, id: edited.id, type: CommentItemType.QUESTION }, callbacks);
    else create({ ...written, channelId: contentAssigned }, callbacks);
  };

  const surface = ColorsHelper.get('color_layout_surface');
  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="Interactable"
      backgroundColor={surface}
      safeAreaEnabledEdges={['bottom']}
      title={t(edited ? 'standard.Edit' : 'app5813.Ask the Expert')}
      homeIcon="arrow-left"
      onHomePress={() => askFirst(navigation.goBack)}
      onDidFocus={resume}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: edited ? t('mobile.Update question') : toCapitals(t('standard.Share')),
          disabled: isSending || !editor.text || editor.text === firstText,
          onPress: send,
        },
      ]}
    >
      <KeyboardAvoidingContainer>
        <Coverable isCovered={isSending}>
          <TextAreaMention
            input={input}
            placeholder={t('mobile.Start typing a question for an expert')}
            testID="ask_the_expert-text_input"
          />
        </Coverable>
        {isSending && (
          <View style={[styles.cover, { backgroundColor: surface }]}>
            <Spinner relative />
          </View>
        )}
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' } });
