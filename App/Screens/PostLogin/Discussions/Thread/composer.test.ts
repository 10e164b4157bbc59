import { expect, test } from 'vitest';

import { createUnconfirmedItem } from 'App/Store/Comments/changes';

import { createEditor } from '../Mentions/editor';
import { composerReducer, createComposer, isUnchangedEdit, type ComposerEvent, type Target } from './composer';

const mentions = [{ id: 7, type: 'user' as const, label: '@Ann', position: 0 }];
const item = createUnconfirmedItem(
  'comments',
  { text: '@Ann old', mentions },
  { id: '1', fullname: '', avatarUrl: '' },
);
const targets = {
  add: { kind: 'add', type: 'question' },
  reply: { kind: 'reply', target: { id: '1', type: 'comments', ownerName: 'Ann' } },
  edit: { kind: 'edit', item },
} satisfies Record<string, Target>;

const open = (kind: Target['kind']): ComposerEvent => ({
  type: 'opened',
  target: targets[kind],
  mentionsEnabled: true,
});
const type = (text: string): ComposerEvent => ({ type: 'typed', text, mentionsEnabled: true });
const draft = { target: targets.reply, editor: createEditor({ text: 'first', mentions: [] }) };
const send = [open('reply'), type('first'), { type: 'sent', draft }] as const;
const [closed, accepted, refused] = [
  { type: 'closed' },
  { type: 'accepted', draft },
  { type: 'refused', draft },
] as const;

test.each<[string, ComposerEvent[], Target['kind'] | undefined, string]>([
  ['another target keeps a new text', [open('add'), type('new'), open('reply')], 'reply', 'new'],
  ['an edit replaces it', [open('add'), type('new'), open('edit')], 'edit', '@Ann old'],
  ['leaving an edit empties it', [open('edit'), open('reply')], 'reply', ''],
  [
    'a closed bar opens with the text of its target',
    [open('add'), type('new'), closed, open('reply'), open('add')],
    'add',
    'new',
  ],
  ['and with no other’s', [open('add'), type('new'), closed, open('reply')], 'reply', ''],
  ['a sent text does not come back', [...send, accepted, open('reply')], 'reply', ''],
  ['a half-made edit does', [open('edit'), type('@Ann new'), closed, open('reply'), open('edit')], 'edit', '@Ann new'],
  ['what is being sent does not go along', [...send, open('add')], 'add', ''],
  ['a success closes the bar', [...send, accepted], undefined, ''],
  ['a success leaves what was typed since', [...send, type('first!'), accepted], 'reply', 'first!'],
  ['a success leaves a bar that was opened since', [...send, open('add'), accepted], 'add', ''],
  ['a failure keeps text and target', [...send, refused], 'reply', 'first'],
  ['a failure opens the bar again', [...send, closed, refused], 'reply', 'first'],
  ['a failure leaves another text alone', [...send, open('add'), type('second'), refused], 'add', 'second'],
  [
    'and waits for its target',
    [...send, open('add'), type('second'), refused, closed, open('reply')],
    'reply',
    'first',
  ],
])('%s', (_, events, kind, text) => {
  const { target, editor, sent } = events.reduce(composerReducer, createComposer());
  expect([target?.kind, editor.text, sent]).toEqual([kind, text, undefined]);
  expect(editor.mentions).toEqual(kind === 'edit' ? mentions : []);
});

test('a bar that never closes keeps its text while another is written', () => {
  const events = [type('answer'), closed, open('add'), type('new'), closed] as const;
  const { target, editor } = events.reduce(composerReducer, createComposer(targets.reply));
  expect([target, editor.text]).toEqual([undefined, 'answer']);
});

test('an edit that only turns a name into a mention is one', () => {
  const text = '@Ann';
  const target: Target = { kind: 'edit', item: { ...item, title: text, text, mentions: [] } };
  expect(isUnchangedEdit(target, createEditor({ text, mentions: [] }))).toBe(true);
  expect(isUnchangedEdit(target, createEditor({ text, mentions }))).toBe(false);
  expect(isUnchangedEdit(targets.edit, createEditor(item))).toBe(true);
});
