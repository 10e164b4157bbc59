import type { QuestionActivityModel } from './ActivityModels.types';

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

/** The card itself leads nowhere: its parts do. */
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
  title: item.title,
  relatedContent: item.relatedContent,
  hasSubItems: item.totalSubItems !== 0,
  canBeFollowed,
  followed: item.followed,
  canAnswerEnabled,
  onPressRelated,
  onPressFollow: () => onPressFollow(item),
  onPressFooter: () => onPressFooter(item),
  onPressButton: () => onPressButton(item),
  onLinkPress,
});
