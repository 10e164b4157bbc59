import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { FormScroll, type FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { AcceptanceReview } from './AcceptanceReview';
import { ApproverBar, SendBar } from './ChecklistBars';
import { ChecklistHeader } from './ChecklistHeader';
import { QuestionRow } from './QuestionRow';
import { getBottomActionType } from './rules';
import { useChecklist } from './useChecklist';

const REVIEW = 'review';

type ChecklistScreenProps = ScreenProps<typeof Screen.CHECKLIST>;

const OpenChecklist = ({ navigation, route }: ChecklistScreenProps) => {
  const { checklistId, loId } = route.params;
  const loggedUserId = useAppSelector(SessionReducerSelectors.getLoggedUserId) ?? '';
  const { copy, isLoading, pageStatus, saveStatus, getChecklist, submit, close, onReview, ...handlers } = useChecklist(
    checklistId,
    loId,
  );
  const scroll = useRef<FormScrollHandle>(null);
  const [cards] = useState(() => new Map<string, View | null>());

  const send = () => {
    const refused = submit();
    if (refused) scroll.current?.scrollToView(cards.get(refused.missingIds[0] ?? REVIEW));
  };
  const decide = (isApproveMode: boolean) =>
    navigation.navigate(Screen.CHECKLIST_APPROVAL_SCREEN, {
      checklistId,
      loId,
      isApproveMode,
      transition: MODAL_TRANSITION,
    });

  // What has been sent is final, also before the platform has told of the new state.
  const isSent = saveStatus === 'sent';
  const isSending = saveStatus === 'sending';
  const isReadOnly = isSent || copy?.checklist.readonly === true;
  const bar = copy && !isSent ? getBottomActionType(copy.checklist, loggedUserId) : undefined;

  return (
    <Skeleton
      type="Navigation"
      title={t('mobile.Checklist Details')}
      homeIcon={loId ? 'close' : 'arrow-left'}
      onHomePress={close}
      onWillFocus={getChecklist}
      onLoading={copy && isLoading}
      safeAreaDisabledEdges={bar ? ['bottom'] : undefined}
    >
      <LoadState status={pageStatus} isEmpty={!copy} onTryAgain={getChecklist}>
        <KeyboardAvoidingContainer>
          <View style={styles.body}>
            <Coverable isCovered={isSending}>
              {copy && (
                <FormScroll ref={scroll}>
                  <ChecklistHeader
                    item={copy.checklist}
                    loggedUserId={loggedUserId}
                    onPressHistory={() =>
                      navigation.navigate(Screen.CHECKLIST_APPROVAL_HISTORY, { checklist: copy.checklist })
                    }
                  />
                  {copy.checklist.questions.map((question) => (
                    <View key={question.id} collapsable={false} ref={(card) => void cards.set(question.id, card)}>
                      <QuestionRow
                        {...handlers}
                        question={question}
                        hasError={copy.missingIds.includes(question.id)}
                        hasNote={copy.checklist.checklist.enableNotes}
                        isReadOnly={isReadOnly}
                      />
                    </View>
                  ))}
                  {copy.checklist.checklist.passFail && (
                    <View collapsable={false} ref={(card) => void cards.set(REVIEW, card)}>
                      <AcceptanceReview
                        score={copy.checklist.score}
                        hasError={copy.hasAcceptanceReviewError}
                        isReadOnly={isReadOnly}
                        onChange={onReview}
                      />
                    </View>
                  )}
                </FormScroll>
              )}
            </Coverable>
            <Spinner visible={isSending} />
          </View>
          {bar === 'to_send' && <SendBar status={saveStatus} onSend={send} />}
          {bar === 'approver' && <ApproverBar onDecide={decide} />}
        </KeyboardAvoidingContainer>
      </LoadState>
    </Skeleton>
  );
};

/** A checklist to fill in, to approve, or only to read. A link may hand the screen another one, which starts afresh. */
export const ChecklistScreen = (props: ChecklistScreenProps) => (
  <OpenChecklist key={props.route.params.checklistId} {...props} />
);

const styles = StyleSheet.create({ body: { flex: 1 } });
