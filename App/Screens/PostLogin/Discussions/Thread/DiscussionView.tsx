import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { CommentItemType } from 'App/Mappers/Comments/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { getMentionTitle } from '../Mentions/MentionView';
import { TextInputMention } from '../Mentions/TextInputMention';
import { Section } from '../shared/Section';
import type { Target } from './composer';
import { ThreadPage, type ThreadPageModel } from './ThreadPage';
import type { Discussion } from './useDiscussion';

export interface DiscussionModel extends ThreadPageModel {
  title: string;
  discussion: Discussion;
  /** In the place of the bar while that is closed. */
  footer?: ReactNode;
  /** In the place of the usual line above the text. */
  banner?: ReactNode;
  /** Something else has to be chosen first: the arrow leads there, and sends nothing. */
  onIncomplete?: (() => void) | undefined;
  inputTestID?: string;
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

interface BarProps {
  model: DiscussionModel;
  target: Target;
  ownBanner: ReactNode;
}

const Bar = ({ model: { discussion, ...model }, target, ownBanner }: BarProps) => {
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
      banner={ownBanner ?? banner}
      sendButtonEnabled={!discussion.isSending}
      onSend={model.onIncomplete ?? discussion.send}
      onEndTyping={discussion.endTyping}
    />
  );
};

/** The screen of a discussion: its threads, and below them the bar to write in. */
export const DiscussionView = ({ model }: { model: DiscussionModel }) => {
  const { discussion, footer, banner, ...page } = model;
  const { target, input, resumeTyping, itemProps } = discussion;
  const { searchedType } = input;
  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaEnabledEdges={['bottom']}
      title={searchedType ? getMentionTitle(searchedType) : model.title}
      homeIcon={searchedType ? 'close' : 'arrow-left'}
      onHomePress={
        searchedType ? () => input.onEvent({ type: 'panelClosed' }) : () => discussion.askFirst(model.onBack)
      }
      onWillFocus={model.onLoad}
      onDidFocus={resumeTyping}
    >
      <KeyboardAvoidingContainer>
        <View style={styles.fill}>
          <Coverable isCovered={!!searchedType}>
            <ThreadPage {...page} itemProps={itemProps} onPressListButton={page.listButton.onPress} />
          </Coverable>
          {target ? (
            <Bar model={model} target={target} ownBanner={banner} />
          ) : (
            footer && <Section hasLine>{footer}</Section>
          )}
        </View>
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  banner: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
});
