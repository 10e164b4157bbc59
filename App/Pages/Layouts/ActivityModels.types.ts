import type { ActivityStreamWidgetSettings } from 'App/Mappers/Pages/widgetSettings';

interface ActivityModel<Avatar> {
  id: string;
  /** The head of the card, as the widget makes it. */
  avatar: Avatar;
  onPress: () => void;
}

export interface ActivityText {
  label: string;
  alert: boolean;
}

export interface EnrollmentActivityModel<Avatar> extends ActivityModel<Avatar> {
  type: 'enrollment';
  imageUrl: string;
  title: string;
  description: ActivityText;
  contentType: string;
  /** Of learning plans. */
  numberOfCourses?: number | undefined;
  currentModel: ActivityStreamWidgetSettings;
  courseType?: string | undefined;
  /** Empty without a session. */
  sessionExpiresLabel: string;
}

export interface AssetActivityModel<Avatar, Player> extends ActivityModel<Avatar> {
  type: 'asset';
  imageUrl: string;
  title: string;
  description: ActivityText;
  contentType: string;
  player: Player;
  onPressFullScreen: (index: number, sources: readonly string[], title: string) => void;
  onNewCommentButtonAction: () => void;
  onNewQuestionAction: () => void;
  currentModel: ActivityStreamWidgetSettings;
}

export interface QuestionActivityModel<Avatar> extends ActivityModel<Avatar> {
  type: 'question';
  title: string;
  /** Title of what the question is about. */
  relatedContent?: string | undefined;
  hasRelated: boolean;
  hasSubItems: boolean;
  canBeFollowed: boolean;
  followed: boolean;
  canAnswerEnabled: boolean;
  onPressRelated: () => void;
  onPressFollow: () => void;
  onPressFooter: () => void;
  onPressButton: () => void;
  onLinkPress: (href: string) => void;
}
