import * as fc from 'fast-check';
import { expect, test } from 'vitest';

import { MentionTypeSymbol, type Mention, type MentionType } from 'App/Mappers/Comments/records';
import { getKeyByValue } from 'App/Utils/Basics/records';

import { createEditor, editorReducer, getQuery, type Editor } from './editor';

/** "Hi {@Ann}" has a mention. */
const read = (marked: string): Editor => {
  const mentions: Mention[] = [];
  const text = marked.replace(/\{(.*?)\}/g, (_, label: string, offset: number) => {
    const type = getKeyByValue(MentionTypeSymbol, label.charAt(0)) ?? 'user';
    mentions.push({ id: mentions.length, type, label, position: offset - 2 * mentions.length });
    return label;
  });
  return createEditor({ text, mentions });
};

const write = ({ text, mentions }: Editor) =>
  mentions.reduceRight(
    (marked, { position, label }) => `${marked.slice(0, position)}{${label}}${marked.slice(position + label.length)}`,
    text,
  );

const select = (editor: Editor, start: number, end = start) =>
  editorReducer(editor, { type: 'selected', selection: { start, end } });
const report = (editor: Editor, text: string) => editorReducer(editor, { type: 'typed', text, mentionsEnabled: true });
const replace = (editor: Editor, start: number, end: number, inserted: string) =>
  report(select(editor, start, end), editor.text.slice(0, start) + inserted + editor.text.slice(end));
const press = (editor: Editor, keys: string) =>
  [...keys].reduce((typed, key) => replace(typed, typed.selection.start, typed.selection.end, key), editor);
const choose = (editor: Editor, label: string, type: MentionType = 'user') =>
  editorReducer(editor, { type: 'itemChosen', item: { id: label, label, type } });

test.each([
  ['x@Ann and #Doc', 'x{@Ann} and {#Doc}'],
  ['@Ann, and #Doc', '{@Ann}, and {#Doc}'],
  ['@Axnn and #Doc', '@Axnn and {#Doc}'],
  ['@Ann and x#Doc', '{@Ann} and x{#Doc}'],
  ['@An and #Doc', ' and {#Doc}'],
  ['Ann and #Doc', ' and {#Doc}'],
  ['@Annand #Doc', '{@Ann}and {#Doc}'],
  ['@Ann anDoc', '{@Ann} an'],
  ['@Anoc', ''],
  ['@Ann or #Doc', '{@Ann} or {#Doc}'],
  ['@Ann and X', '{@Ann} and X'],
  ['Z and #Doc', 'Z and {#Doc}'],
])('"@Ann and #Doc", reported as "%s" without a selection that explains it, becomes "%s"', (text, result) => {
  expect(write(report(read('{@Ann} and {#Doc}'), text))).toBe(result);
});

test.each([
  ['hi {@Bob}', 0, 0, 'hello wo ', 'hello wo hi {@Bob}'],
  ['Thanks {@Ann}', 0, 11, 'See you all', 'See you all'],
  ['{@Ann} {@Bob}', 0, 5, '', '{@Bob}'],
  ['{@Ann}n', 4, 5, '', '{@Ann}'],
])('in "%s" the selection from %i to %i gives way to "%s"', (marked, start, end, inserted, result) => {
  expect(write(replace(read(marked), start, end, inserted))).toBe(result);
});

test('removing a label leaves no half of the emoji beside it, and the caret where the label stood', () => {
  expect(report(read('a{#😀}😁 b'), 'a#😁 b')).toMatchObject({ text: 'a😁 b', caret: { position: 1 } });
});

test('a search is its symbol and the whole query, wherever the query is edited', () => {
  let editor = press(select(read('Hi  and {#Doc}'), 3), '@jo');
  expect(getQuery(editor)).toEqual({ type: 'user', text: 'jo' });
  editor = replace(editor, 4, 4, 'x');
  expect(getQuery(editor)?.text).toBe('xjo');
  editor = replace(editor, 6, 7, '');
  expect(getQuery(editor)?.text).toBe('xj');

  editor = editorReducer(editor, { type: 'toggled' });
  expect(getQuery(editor)).toBeUndefined();
  editor = press(editor, ' s');
  expect(getQuery(editor)?.text).toBe('xj s');

  expect(replace(editor, 3, 4, '').panel).toBeUndefined();
  expect(choose(select(editor, 0), 'John').text).toBe(editor.text);
  editor = choose(editor, 'John Smith');
  expect([write(editor), editor.caret?.position, editor.panel]).toEqual(['Hi {@John Smith} and {#Doc}', 14, undefined]);
});

test('a symbol opens a search only where it stands alone, or when it is chosen from the list', () => {
  expect(press(read(''), 'mail@').search).toBeUndefined();
  expect(replace(read('a b'), 2, 2, '@').search).toBeUndefined();
  expect(getQuery(press(read('a\n'), '/'))).toEqual({ type: 'channel', text: '' });
  expect(editorReducer(read(''), { type: 'typed', text: '@', mentionsEnabled: false }).search).toBeUndefined();

  const chosen = editorReducer(select(read('see this now'), 4, 8), { type: 'typeChosen', mentionType: 'asset' });
  expect(write(choose(chosen, 'Doc', 'asset'))).toBe('see {#Doc} now');
});

test('after any edit each label stands at its position, and no untouched mention is lost', () => {
  const step = fc.record({
    from: fc.nat(),
    length: fc.nat(6),
    inserted: fc.string({ unit: fc.constantFrom('a', 'n', 'A', ' ', '\n', '@', '#'), maxLength: 3 }),
    isSelectionKnown: fc.boolean(),
    choosesName: fc.boolean(),
  });
  fc.assert(
    fc.property(fc.array(step, { maxLength: 12 }), (steps) => {
      let editor = read('{@Ann} an {@Ann}{#A n} nn {@Anna} @');
      for (const { from, length, inserted, isSelectionKnown, choosesName } of steps) {
        const { text, mentions } = editor;
        const start = from % (text.length + 1);
        const end = Math.min(start + length, text.length);
        const reported = text.slice(0, start) + inserted + text.slice(end);
        editor = report(isSelectionKnown ? select(editor, start, end) : editor, reported);
        if (isSelectionKnown) {
          const untouched = mentions.filter(
            ({ position, label }) => position >= end || position + label.length <= start,
          );
          expect(editor.mentions).toMatchObject((reported === text ? mentions : untouched).map(({ id }) => ({ id })));
        }
        if (choosesName) editor = choose(editor, 'Nan');

        let free = 0;
        for (const { position, label } of editor.mentions) {
          expect(position).toBeGreaterThanOrEqual(free);
          free = position + label.length;
          expect(editor.text.slice(position, free)).toBe(label);
        }
      }
    }),
    { numRuns: 1000 },
  );
});
