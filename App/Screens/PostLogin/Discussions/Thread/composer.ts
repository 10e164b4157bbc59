import type { CommentItem, MentionText, ReplyTarget, ThreadType } from 'App/Mappers/Comments/records';

import { createEditor, editorReducer, withCaret, type Editor, type EditorEvent } from '../Mentions/editor';

/** What the input bar writes to. */
export type Target =
  | { kind: 'add'; type: ThreadType }
  | { kind: 'reply'; target: ReplyTarget }
  | { kind: 'edit'; item: CommentItem };

export interface Draft {
  /** None while the bar is closed, or at rest on a screen where it always shows. */
  target?: Target | undefined;
  editor: Editor;
}

export interface Composer extends Draft {
  /** What the bar writes to when nothing else is chosen. With it the bar never closes. */
  resting?: Target | undefined;
  /** What was written to other targets and not sent: it is there again when its target is. */
  aside: Readonly<Record<string, MentionText>>;
  /** What the bar held when it was sent, until the platform answers or the learner turns to something else. */
  sent?: Draft;
}

export type ComposerEvent =
  | EditorEvent
  | { type: 'opened'; target: Target; mentionsEnabled: boolean }
  | { type: 'closed' }
  | { type: 'sent' | 'accepted' | 'refused'; draft: Draft };

/** Whether sending would change nothing. A label that has become a mention leaves the text as it was. */
export const isUnchangedEdit = (target: Target, { text, mentions }: Editor): boolean =>
  target.kind === 'edit' &&
  target.item.text === text &&
  mentions.every(({ id }, index) => id === target.item.mentions[index]?.id);

export const createComposer = (resting?: Target, target?: Target): Composer => ({
  resting,
  target,
  editor: createEditor(),
  aside: {},
});

const toKey = (target: Target | undefined): string => {
  if (!target) return '';
  if (target.kind === 'add') return `add ${target.type}`;
  const { type, id } = target.kind === 'edit' ? target.item : target.target;
  return `${target.kind} ${type} ${id}`;
};

/** What is being sent, or would change nothing, need not be kept. */
const putAside = ({ target, resting, editor, sent, aside }: Composer): Composer['aside'] => {
  const key = toKey(target ?? resting);
  const kept = { ...aside };
  delete kept[key];
  const isNew = editor.text && editor.text !== sent?.editor.text && !(target && isUnchangedEdit(target, editor));
  return isNew ? { ...kept, [key]: { text: editor.text, mentions: editor.mentions } } : kept;
};

/** Something is written to any target. */
export const isUnsent = (composer: Composer): boolean => Object.keys(putAside(composer)).length > 0;

const open = (composer: Composer, target: Target, mentionsEnabled: boolean): Composer => {
  const { [toKey(target)]: own, ...aside } = putAside(composer);
  const begin = (written?: MentionText, others = aside) => ({
    resting: composer.resting,
    target,
    editor: withCaret(createEditor(written)),
    aside: others,
  });
  if (own) return begin(own);
  if (target.kind === 'edit')
    return begin({ text: target.item.text, mentions: mentionsEnabled ? target.item.mentions : [] });
  // Whoever only changes the target takes a new text along.
  const isTakenAlong = !composer.sent && composer.target && composer.target.kind !== 'edit';
  return isTakenAlong ? begin(composer.editor, composer.aside) : begin();
};

/** A bar that never closes goes back to what was written at rest. */
const close = (composer: Composer): Composer => {
  const { resting } = composer;
  const aside = putAside(composer);
  return { resting, editor: createEditor(aside[toKey(resting)]), aside };
};

export const composerReducer = (composer: Composer, event: ComposerEvent): Composer => {
  switch (event.type) {
    case 'opened':
      return open(composer, event.target, event.mentionsEnabled);
    case 'closed':
      return close(composer);
    case 'sent':
      return { ...composer, sent: event.draft };
    // An outcome never takes away what the learner has written since.
    case 'accepted':
      if (composer.sent !== event.draft) return composer;
      return composer.editor.text === event.draft.editor.text ? close(composer) : { ...composer, sent: undefined };
    case 'refused':
      if (!composer.editor.text)
        return {
          ...composer,
          target: event.draft.target,
          editor: withCaret(createEditor(event.draft.editor)),
          sent: undefined,
        };
      if (composer.sent === event.draft) return { ...composer, sent: undefined };
      return { ...composer, aside: { ...putAside({ ...composer, ...event.draft }), ...composer.aside } };
    default: {
      const editor = editorReducer(composer.editor, event);
      return editor === composer.editor ? composer : { ...composer, editor };
    }
  }
};
