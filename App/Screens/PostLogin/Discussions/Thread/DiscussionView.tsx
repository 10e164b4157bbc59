import { useEffect, useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { Button, type ButtonProps } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { PullToRefresh } from 'App/Components/Lists/PullToRefresh';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { CommentItemType, type CommentItem, type CommentOwner } from 'App/Mappers/Comments/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { getMentionTitle } from '../Mentions/MentionView';
import { TextInputMention } from '../Mentions/TextInputMention';
import { isUnconfirmed } from '../shared/itemRules';
import { Section } from '../shared/Section';
import { CommentItemsList } from './CommentItemsList';
import type { Target } from './composer';
import type { Discussion } from './useDiscussion';

export interface DiscussionModel {
  title: string;
  discussion: Discussion;
  /** Stands above the list and scrolls with it. */
  head?: ReactNode;
  /** `ready` as soon as there is a list to show, whatever later fetches do. */
  status: LoadStatus | 'offline';
  items: readonly CommentItem[];
  /** Who asked, when the items are the answers to one question. */
  parentOwner?: CommentOwner;
  emptyTitle: string;
  /** Orders or filters the list. */
  listButton: Pick<ButtonProps, 'label' | 'theme' | 'onPress'>;
  /** In the place of the bar while that is closed. */
  footer?: ReactNode;
  /** In the place of the usual line above the text. */
  banner?: ReactNode;
  /** The text cannot be sent before something else is chosen. */
  isIncomplete?: boolean;
  inputTestID?: string;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  onLinkPress?: (url: string) => void;
  onLoad: () => void;
  onBack: () => void;
}

const getPlaceholder = (target: Target) => {
  if (target.kind === 'reply')
    return t(
      target.target.type === CommentItemType.COMMENT ? 'mobile.Write your reply here' : 'mobile.Write your answer here',
    );
  const { type } = target.kind === 'edit' ? target.item : target;
  if (type === CommentItemType.ANSWER) return t('mobile.Write your answer here');
  return t(type === CommentItemType.QUESTION ? 'mobile.Write your question here' : 'standard.Write your comment here');
};

const getBannerText = (target: Target) => {
  if (target.kind === 'add')
    return target.type === CommentItemType.QUESTION && t('mobile.You are asking a question to an expert');
  if (target.kind === 'edit' || !target.target.ownerName) return undefined;
  const { type, ownerName } = target.target;
  return `${t(type === CommentItemType.COMMENT ? 'mobile.You are replying to' : 'mobile.You are answering to')} ${ownerName}`;
};

const Bar = ({ model: { discussion, ...model }, target }: { model: DiscussionModel; target: Target }) => {
  const placeholder = getPlaceholder(target);
  const bannerText = getBannerText(target);
  const banner = bannerText && (
    <TypographyText typography="subtitle" color="secondary" numberOfLines={1} style={styles.banner}>
      {bannerText}
    </TypographyText>
  );
  return (
    <TextInputMention
      input={discussion.input}
      placeholder={placeholder}
      testID={model.inputTestID ?? `ask_the_expert-${placeholder}`}
      banner={model.banner ?? banner}
      sendButtonEnabled={!discussion.isSending && !model.isIncomplete}
      onSend={discussion.send}
      onEndTyping={discussion.endTyping}
    />
  );
};

const Threads = ({ model }: { model: DiscussionModel }) => {
  const { status, items } = model;
  if (status === 'loading') return <ListLoader rows={6} rowHeight={88} />;
  if (status === 'failed') return <LoadFailure onTryAgain={model.onLoad} />;
  if (status === 'offline')
    return (
      <View style={styles.slate}>
        <BlankSlate type="svg" svg="SomethingWrong" title={t('mobile.No internet connection')} />
      </View>
    );
  return (
    <>
      <View style={styles.header}>
        <TypographyText color="secondary" numberOfLines={1} accessibilityLabel="comment-count" style={styles.count}>
          {`${items.length} ${t(items.length === 1 ? 'standard.item' : 'standard.items')}`}
        </TypographyText>
        <Button.Text {...model.listButton} icon="chevron-down" hasRightIcon accessibilityLabel="comment-sort" />
      </View>
      {items.length ? (
        <CommentItemsList
          {...model.discussion.itemProps}
          items={items}
          parentOwner={model.parentOwner}
          onLinkPress={model.onLinkPress}
        />
      ) : (
        <View style={styles.slate}>
          <BlankSlate
            type="svg"
            svg="Hello"
            title={model.emptyTitle}
            subtitle={t('mobile.Be the first to leave your feedback')}
          />
        </View>
      )}
    </>
  );
};

const onePage = ['page'];

const Page = ({ model }: { model: DiscussionModel }) => {
  const { items, onRefresh } = model;
  const list = useRef<FlatList>(null);
  // What the learner has just written comes into view.
  const newPlace = items.findIndex(isUnconfirmed);
  useEffect(() => {
    if (newPlace === 0) list.current?.scrollToOffset({ offset: 0 });
    else if (newPlace > 0) list.current?.scrollToEnd();
  }, [newPlace]);

  return (
    <FlatList
      ref={list}
      testID="discussion"
      data={onePage}
      keyExtractor={String}
      renderItem={() => (
        <>
          {model.head ? <Section>{model.head}</Section> : null}
          <Section hasLine={!!model.head} style={styles.threads}>
            <Threads model={model} />
          </Section>
        </>
      )}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshControl={onRefresh && <PullToRefresh refreshing={model.isRefreshing ?? false} onRefresh={onRefresh} />}
    />
  );
};

/** The screen of a discussion: its threads, and below them the bar to write in. */
export const DiscussionView = ({ model }: { model: DiscussionModel }) => {
  const { target, input, resumeTyping } = model.discussion;
  const { searchedType } = input;
  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaEnabledEdges={['bottom']}
      title={searchedType ? getMentionTitle(searchedType) : model.title}
      homeIcon={searchedType ? 'close' : 'arrow-left'}
      onHomePress={searchedType ? () => input.onEvent({ type: 'panelClosed' }) : model.onBack}
      onWillFocus={model.onLoad}
      onDidFocus={resumeTyping}
    >
      <KeyboardAvoidingContainer>
        <View style={styles.fill}>
          <Coverable isCovered={!!searchedType}>
            <Page model={model} />
          </Coverable>
          {target ? <Bar model={model} target={target} /> : model.footer}
        </View>
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  threads: { paddingTop: Spacing.xs, paddingBottom: Spacing.xl },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: Spacing.md,
    paddingEnd: Spacing.xxs,
    paddingBottom: Spacing.xs,
  },
  count: { flexShrink: 1 },
  slate: { paddingTop: Spacing.xl },
  banner: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
});
