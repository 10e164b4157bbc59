import { expect, it } from 'vitest';

import { toHarmlessUrl } from './foreignLinks';

it.each([
  [' HTTP://example.org/a?b#c ', 'HTTP://example.org/a?b#c'],
  ['www.example.org/guide', 'https://www.example.org/guide'],
  ['//example.org', 'https://example.org'],
  ['example.org:8080/x', 'https://example.org:8080/x'],
  ['MailTo:help@example.org', 'MailTo:help@example.org'],
  ['tel:112', 'tel:112'],
])('opens "%s"', (link, url) => expect(toHarmlessUrl(link)).toBe(url));

it.each([
  'mivora://logout',
  'javascript:alert(document.domain)',
  '\u0001 java\tscript:alert(a.b)',
  'intent://scan/#Intent;scheme=x;end',
  'file:///etc/hosts',
  'data:text/html,a.b',
  'sms:112',
  '#chapter-2',
  '',
])('refuses "%s"', (link) => expect(toHarmlessUrl(link)).toBeUndefined());
