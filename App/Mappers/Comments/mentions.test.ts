import { expect, test } from 'vitest';

import type { RawMention } from './answer';
import { toAnswerRequest, toCommentBody, toCommentItemMentionRequest, toUnconfirmedBody } from './mentions';
import type { Mention } from './records';

const user = (position: number, name: string): RawMention => ({
  position,
  reference_type: 'user',
  reference_id: position + 10,
  reference_name: name,
  reference_uuid: `u${position}`,
});
const mention = (id: number, label: string, position: number): Mention => ({ id, type: 'user', label, position });

test('a text with mentions goes out with placeholders and comes back as it was written', () => {
  const written = { text: 'Hi @Ann,\nsee @Bob!', mentions: [mention(11, '@Ann', 3), mention(12, '@Bob', 13)] };
  const request = toCommentItemMentionRequest(written);
  expect(request).toEqual({
    title: 'Hi [[1]],<br />see [[2]]!',
    mentions: [
      { position: 1, reference_type: 'user', reference_id: 11 },
      { position: 2, reference_type: 'user', reference_id: 12 },
    ],
  });
  expect(toAnswerRequest(written)).toEqual({ content: request.title, mentions: request.mentions });
  expect(toCommentBody(request.title, [user(2, 'Bob'), user(1, 'Ann')])).toEqual({
    ...written,
    title:
      'Hi <a href=/share/personalChannel/u1><mention>@Ann</mention></a>,<br />see <a href=/share/personalChannel/u2><mention>@Bob</mention></a>!',
  });
});

test('a text without mentions goes out as typed', () => {
  expect(toCommentItemMentionRequest({ text: 'a\nb', mentions: [] })).toStrictEqual({ title: 'a\nb' });
});

test('a name is text, never markup, a placeholder or a pattern', () => {
  const name = '&lt;a href=x&gt;$&amp; [[2]] ☕';
  const asset = { position: 1, reference_type: 'asset', reference_id: '7 onclick=x>', reference_name: name };
  const channel = { position: 2, reference_type: 'channel', reference_id: 3, reference_name: '<b>' };
  const body = toCommentBody('[[1]][[2]]', [asset, channel]);
  expect(body.title).toBe(
    `<a href=/share/asset/view/7%20onclick%3Dx%3E><mention>#${name}</mention></a>` +
      '<a href=/learn/dashboard/channel/3><mention>/&lt;b&gt;</mention></a>',
  );
  expect(body.text).toBe('#<a href=x>$& [[2]] ☕/<b>');
  expect(toUnconfirmedBody(body).title).toBe(`#${name}/&lt;b&gt;`);
});

test.each([
  ['a link in front', '<a href="https://x.example">😀 this</a> [[1]]', '😀 this @Ann', [8]],
  ['a placeholder twice', '[[1]] [[1]]', '@Ann [[1]]', [0]],
  ['a reference without a placeholder', 'Hello [[3]] <abbr>', 'Hello [[3]] <abbr>', []],
])('the text for editing, with %s', (_, body, text, positions) => {
  const read = toCommentBody(body, [user(1, 'Ann')]);
  expect(read.text).toBe(text);
  expect(read.mentions.map(({ position }) => position)).toEqual(positions);
});
