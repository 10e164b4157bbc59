import type { CommentItem, ReplyTarget, ThreadType } from 'App/Mappers/Comments/records';

import { createEditor, editorReducer, withCaret, type Editor, type EditorEvent } from '../Mentions/editor';

/** What the input bar writes to. */
export type Target =
  | { kind: 'add'; type: ThreadType }
  | { kind: 'reply'; target: ReplyTarget }
  | { kind: 'edit'; item: CommentItem };

export interface Draft {
  /** None while the bar is closed, or at rest on a screen where it always shows. */
  target?: Target;
  editor: Editor;
}

export interface Composer extends Draft {
  /** What the bar held when it was sent, until the platform answers or the learner turns to something else. */
  sent?: Draft;
}

export type ComposerEvent =
  | EditorEvent
  | { type: 'opened'; target: Target; mentionsEnabled: boolean }
  | { type: 'closed' }
  | { type: 'sent' | 'accepted' | 'refused'; draft: Draft };

export const closedComposer: Composer = { editor: createEditor() };

const open = (composer: Composer, target: Target, mentionsEnabled: boolean): Composer => {
  if (target.kind === 'edit') {
    const { text, mentions } = target.item;
    return { target, editor: withCaret(createEditor({ text, mentions: mentionsEnabled ? mentions : [] })) };
  }
  const isUnsentText = !composer.sent && composer.target?.kind !== 'edit';
  return { target, editor: withCaret(createEditor(isUnsentText ? composer.editor : undefined)) };
};

/** Whether sending would change nothing. A label that has become a mention leaves the text as it was. */
export const isUnchangedEdit = (target: Target, { text, mentions }: Editor): boolean =>
  target.kind === 'edit' && target.item.title === text && !mentions.length;

export const composerReducer = (composer: Composer, event: ComposerEvent): Composer => {
  switch (event.type) {
    case 'opened':
      return open(composer, event.target, event.mentionsEnabled);
    case 'closed':
      return closedComposer;
    case 'sent':
      return { ...composer, sent: event.draft };
    // An outcome never takes away what the learner has written since.
    case 'accepted':
      if (composer.sent !== event.draft) return composer;
      return composer.editor.text === event.draft.editor.text ? closedComposer : { ...composer, sent: undefined };
    case 'refused':
      if (!composer.editor.text)
        return { target: event.draft.target, editor: withCaret(createEditor(event.draft.editor)) };
      return composer.sent === event.draft ? { ...composer, sent: undefined } : composer;
    default: {
      const editor = editorReducer(composer.editor, event);
      return editor === composer.editor ? composer : { ...composer, editor };
    }
  }
};
