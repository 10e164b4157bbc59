import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { withHtmlLineBreaks } from 'App/Utils/Basics/Html/toShownHtml';
import { toHtmlText } from 'App/Utils/Basics/TextHelpers';

import { toList, toText, toUnescapedText } from '../answerFields';
import type { RawMention, RawMentionRequest } from './answer';
import { MentionType, MentionTypeSymbol, type CommentBody, type Mention, type MentionText } from './records';

// The platform keeps a text with numbered placeholders, "Hi [[1]]", and beside it a list of what they refer to.

const PLACEHOLDER = /\[\[(\d+)\]\]/g;

/** A stretch of a text: the label of a mention, or what stands between two. */
interface TextRun {
  text: string;
  start: number;
  isMention: boolean;
}

export const toTextRuns = ({ text, mentions }: MentionText): TextRun[] => {
  const runs: TextRun[] = [];
  let end = 0;
  for (const { position, label } of mentions) {
    runs.push(
      { text: text.slice(end, position), start: end, isMention: false },
      { text: label, start: position, isMention: true },
    );
    end = position + label.length;
  }
  return [...runs, { text: text.slice(end), start: end, isMention: false }];
};

const replaceLabels = (written: MentionText, replace: (label: string, number: number) => string): string => {
  let count = 0;
  return toTextRuns(written)
    .map(({ text, isMention }) => (isMention ? replace(text, ++count) : text))
    .join('');
};

// Writing

/** Only a text with mentions has its line breaks turned into tags. */
export const toCommentItemMentionRequest = ({ text, mentions }: MentionText): RawMentionRequest => {
  if (!mentions.length) return { title: text };
  return {
    title: withHtmlLineBreaks(replaceLabels({ text, mentions }, (_label, number) => `[[${number}]]`)),
    mentions: mentions.map(({ type, id }, index) => ({ position: index + 1, reference_type: type, reference_id: id })),
  };
};

/** Answers and replies call their text `content`. */
export const toAnswerRequest = (written: MentionText) => {
  const { title, mentions } = toCommentItemMentionRequest(written);
  return { content: title, mentions };
};

/** How a text shows until the platform has confirmed it: its mentions are no links yet. */
export const toUnconfirmedBody = ({ text, mentions }: MentionText): CommentBody => ({
  title: withHtmlLineBreaks(replaceLabels({ text, mentions }, toHtmlText)),
  text,
  mentions,
});

// Reading

const toMentionType = ({ reference_type: type }: RawMention): MentionType =>
  type === MentionType.Asset || type === MentionType.Channel ? type : MentionType.User;

const toLabel = (reference: RawMention) =>
  MentionTypeSymbol[toMentionType(reference)] + toUnescapedText(reference.reference_name);

const linkPaths = {
  asset: '/share/asset/view/',
  channel: '/learn/dashboard/channel/',
  user: '/share/personalChannel/',
};

const toAnchor = (reference: RawMention) => {
  const type = toMentionType(reference);
  const id = toText(type === MentionType.User ? reference.reference_uuid : reference.reference_id);
  return `<a href=${linkPaths[type]}${encodeURIComponent(id)}><mention>${toHtmlText(toLabel(reference))}</mention></a>`;
};

/** Hands out each reference once: a placeholder that occurs again is plain text. */
const createReferenceTaker = (references: readonly RawMention[]) => {
  const left = new Map(references.map((reference) => [String(reference.position), reference]));
  return (number = '') => {
    const reference = left.get(number);
    left.delete(number);
    return reference;
  };
};

const toCommentTextWithMentions = (body: string, references: readonly RawMention[]): string => {
  const take = createReferenceTaker(references);
  return body.replace(PLACEHOLDER, (placeholder, number: string) => {
    const reference = take(number);
    return reference ? toAnchor(reference) : placeholder;
  });
};

const toTextForEditing = (body: string, references: readonly RawMention[]): MentionText => {
  const take = createReferenceTaker(references);
  const mentions: Mention[] = [];
  let growth = 0;
  const text = toPlainText(body).replace(PLACEHOLDER, (placeholder: string, number: string, offset: number) => {
    const reference = take(number);
    if (!reference) return placeholder;
    const label = toLabel(reference);
    mentions.push({ id: reference.reference_id, type: toMentionType(reference), label, position: offset + growth });
    growth += label.length - placeholder.length;
    return label;
  });
  return { text, mentions };
};

/** Placeholders are looked for in the platform's text alone, so a name can never become markup or another mention. */
export const toCommentBody = (body: unknown, references?: readonly RawMention[] | null): CommentBody => ({
  title: toCommentTextWithMentions(toText(body), toList(references)),
  ...toTextForEditing(toText(body), toList(references)),
});
