import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { t } from 'App/I18n/i18n';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

/** What the author of a question says to an answer, where she says something. */
export const AuthorComment = ({ html = '' }: { html: string | undefined }) => {
  const text = toPlainText(html);
  return text ? <CommentBubble title={t('mobile.Comment')}>{text}</CommentBubble> : null;
};
