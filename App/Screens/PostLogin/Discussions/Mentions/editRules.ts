import type { Mention, MentionText } from 'App/Mappers/Comments/records';

// A text control reports only whole texts. These rules find what was changed and keep the mentions in their places.
// Positions count UTF-16 units, as a control's selection does.

export interface Range {
  start: number;
  end: number;
}

/** A stretch of the old text, and what has taken its place. */
export interface Edit extends Range {
  inserted: string;
}

export const getGrowth = ({ start, end, inserted }: Edit): number => inserted.length - (end - start);

const isFirstHalfOfCharacter = (text: string, index: number) => /[\ud800-\udbff]/.test(text.charAt(index));

/** What lies between the longest common start and the longest common end of the rest. */
const findDifference = (before: string, after: string): Range => {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start += 1;
  if (isFirstHalfOfCharacter(before, start - 1)) start -= 1;
  let commonEnd = 0;
  while (commonEnd < shorter - start && before.at(-1 - commonEnd) === after.at(-1 - commonEnd)) commonEnd += 1;
  return { start, end: before.length - commonEnd };
};

/**
 * Two texts alone don't tell which of two equal letters went, so the selection before the change is asked first.
 * It explains nothing when a keyboard has replaced a whole word, or has reported its new selection already.
 */
export const findEdit = (before: string, after: string, selection: Range): Edit => {
  const growth = after.length - before.length;
  const caret = selection.start;
  const guesses =
    caret < selection.end || growth >= 0
      ? [selection]
      : [
          { start: caret + growth, end: caret },
          { start: caret, end: caret - growth },
        ];
  const explains = ({ start, end }: Range) =>
    start >= 0 &&
    end <= before.length &&
    end + growth >= start &&
    after.startsWith(before.slice(0, start)) &&
    after.endsWith(before.slice(end));
  const { start, end } = guesses.find(explains) ?? findDifference(before, after);
  return { start, end, inserted: after.slice(start, end + growth) };
};

const getEnd = ({ position, label }: Mention) => position + label.length;

/** Typing right before or right behind a label does not touch it. */
const touches = ({ start, end }: Range, mention: Mention) => start < getEnd(mention) && end > mention.position;

/** A deletion that touches a label takes all of it. */
export const widenDeletion = (edit: Edit, mentions: readonly Mention[]): Edit => {
  if (edit.inserted) return edit;
  const touched = mentions.filter((mention) => touches(edit, mention));
  return {
    start: Math.min(edit.start, ...touched.map(({ position }) => position)),
    end: Math.max(edit.end, ...touched.map(getEnd)),
    inserted: '',
  };
};

/** A mention that the edit touches is gone; what is left of its label is plain text. */
export const applyEdit = ({ text, mentions }: MentionText, edit: Edit): MentionText => {
  const move = (mention: Mention) =>
    mention.position < edit.end ? mention : { ...mention, position: mention.position + getGrowth(edit) };
  return {
    text: text.slice(0, edit.start) + edit.inserted + text.slice(edit.end),
    mentions: mentions.filter((mention) => !touches(edit, mention)).map(move),
  };
};
