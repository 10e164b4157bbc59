import { castDateToDeviceUtc } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { CustomSettings } from 'App/Mappers/CustomSettings/mappers';
import type { ActivityStreamWidgetSettings } from 'App/Mappers/Pages/widgetSettings';
import { SystemBars } from 'App/Platform/SystemBars';
import { TYPE_LEARNING_PLAN } from 'App/Utils/Constants/content';

import type { AssetActivityModel, EnrollmentActivityModel, QuestionActivityModel } from './ActivityModels.types';

interface EnrollmentItem {
  name: string;
  contentType: string;
  imageUrl?: string | undefined;
  courseType?: string | undefined;
  learningPlanId?: string | undefined;
  numberOfCourses?: number | undefined;
  courseId?: string | undefined;
  score?: number | undefined;
  /** UTC. */
  sessionDateBegin?: string | undefined;
}

interface EnrollmentInput<Avatar> {
  id: string;
  avatar: Avatar;
  item: EnrollmentItem;
  currentModel: ActivityStreamWidgetSettings;
  navigateToCourse: (courseId: string) => void;
  navigateToLP: (learningPlanId: string) => void;
}

const courseTypes = new Set(['e-learning', 'webinar', 'classroom']);

/** Nothing for an enrolment that leads nowhere. */
export const generateActivityStreamEnrollment = <Avatar>({
  id,
  avatar,
  item,
  currentModel,
  navigateToCourse,
  navigateToLP,
}: EnrollmentInput<Avatar>): EnrollmentActivityModel<Avatar> | undefined => {
  const { name, contentType, learningPlanId, numberOfCourses, courseId, score, sessionDateBegin } = item;
  const common = {
    id,
    avatar,
    type: 'enrollment',
    imageUrl: item.imageUrl ?? '',
    title: name,
    description: { label: name, alert: false },
    contentType,
    currentModel,
    courseType: item.courseType,
    sessionExpiresLabel: sessionDateBegin
      ? t('standard.Expires on {date}', { date: castDateToDeviceUtc(sessionDateBegin, 'dddd, LL') })
      : '',
  } as const;
  if (contentType === TYPE_LEARNING_PLAN && learningPlanId && numberOfCourses !== undefined) {
    return { ...common, numberOfCourses, onPress: () => navigateToLP(learningPlanId) };
  }
  return courseTypes.has(contentType) && courseId && score !== undefined
    ? { ...common, onPress: () => navigateToCourse(courseId) }
    : undefined;
};

interface AssetItem<Player> {
  assetId: string;
  title: string;
  contentType: string;
  player: Player;
  thumbnail?: string | undefined;
}

type OpenComments = (assetId: string, withKeyboard: boolean, isQuestion: boolean) => void;

interface AssetInput<Avatar, Player> {
  id: string;
  avatar: Avatar;
  item: AssetItem<Player>;
  currentModel: ActivityStreamWidgetSettings;
  customSettings: Pick<CustomSettings, 'informalQuestionsAndCommentsEnabled'> | undefined;
  navigateToAsset: (assetId: string) => void;
  navigateToPlayer: AssetActivityModel<Avatar, Player>['onPressFullScreen'];
  onPressNewCommentButtonAction: OpenComments;
  onPressNewQuestionButtonAction: OpenComments;
}

/** Kinds whose pages fill the screen. */
const pagedTypes = new Set(['slides', 'image', 'pdf', 'images']);

export const generateActivityStreamAsset = <Avatar, Player>({
  id,
  avatar,
  item,
  currentModel,
  customSettings,
  navigateToAsset,
  navigateToPlayer,
  onPressNewCommentButtonAction,
  onPressNewQuestionButtonAction,
}: AssetInput<Avatar, Player>): AssetActivityModel<Avatar, Player> => {
  const { assetId, title, contentType, player, thumbnail } = item;
  const areAllowed = customSettings?.informalQuestionsAndCommentsEnabled ?? true;
  return {
    id,
    avatar,
    type: 'asset',
    imageUrl: thumbnail ?? '',
    title,
    description: { label: title, alert: false },
    contentType,
    player,
    onPress: () => navigateToAsset(assetId),
    onPressFullScreen: (index, sources, name) => {
      const isPaged = pagedTypes.has(contentType);
      if (isPaged) navigateToPlayer(index, sources, name);
      SystemBars.setNavigationBarHidden(isPaged);
    },
    onNewCommentButtonAction: () => onPressNewCommentButtonAction(assetId, true, true),
    onNewQuestionAction: () => onPressNewQuestionButtonAction(assetId, true, false),
    currentModel: {
      ...currentModel,
      allowAskTheExpertButton: areAllowed && currentModel.allowAskTheExpertButton,
      allowComments: areAllowed && currentModel.allowComments,
    },
  };
};

interface QuestionItem {
  title: string;
  relatedContent?: string | undefined;
  totalSubItems: number;
  followed: boolean;
}

interface QuestionInput<Avatar, Item> extends Pick<
  QuestionActivityModel<Avatar>,
  'id' | 'avatar' | 'canBeFollowed' | 'canAnswerEnabled' | 'onLinkPress' | 'onPressRelated'
> {
  item: Item;
  onPressFollow: (item: Item) => void;
  onPressFooter: (item: Item) => void;
  onPressButton: (item: Item) => void;
}

const doNothing = () => undefined;

/** On the page of questions the card itself leads nowhere: its parts do. */
export const generateActivityLayoutFromQAndAWidget = <Avatar, Item extends QuestionItem>({
  id,
  avatar,
  item,
  canBeFollowed,
  canAnswerEnabled,
  onLinkPress,
  onPressRelated,
  onPressFollow,
  onPressFooter,
  onPressButton,
}: QuestionInput<Avatar, Item>): QuestionActivityModel<Avatar> => ({
  id,
  avatar,
  type: 'question',
  title: item.title,
  relatedContent: item.relatedContent,
  hasRelated: !!item.relatedContent,
  hasSubItems: item.totalSubItems !== 0,
  canBeFollowed,
  followed: item.followed,
  canAnswerEnabled,
  onPress: doNothing,
  onPressRelated,
  onPressFollow: () => onPressFollow(item),
  onPressFooter: () => onPressFooter(item),
  onPressButton: () => onPressButton(item),
  onLinkPress,
});

export const generateActivityStreamQuestion = <Avatar, Item extends QuestionItem>({
  navigateToQuestionAndAnswer,
  ...input
}: QuestionInput<Avatar, Item> & { navigateToQuestionAndAnswer: () => void }): QuestionActivityModel<Avatar> => ({
  ...generateActivityLayoutFromQAndAWidget(input),
  onPress: navigateToQuestionAndAnswer,
  onPressRelated: () => input.onPressRelated(),
});
