export interface QuestionActivityModel<Avatar> {
  id: string;
  /** The head of the card, as the widget makes it. */
  avatar: Avatar;
  title: string;
  /** Title of what the question is about. */
  relatedContent?: string | undefined;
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
