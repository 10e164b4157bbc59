import { beforeEach, describe, expect, it, vi } from 'vitest';

import { findLanguageTag } from './languageTag';

/** The runtime as it starts on a device with these languages. */
const startWith = async (...languages: string[]) => {
  vi.resetModules();
  vi.stubGlobal('navigator', { languages, language: languages[0] });
  const { i18n, tUntyped } = await import('./i18n');
  const { Labels } = await import('./Labels');
  await i18n.config();
  return { i18n, tUntyped, Labels };
};

describe('choice of the language', () => {
  it.each([
    [['it-IT', 'en-US'], 'it'],
    [['eo', 'fr-CA'], 'fr-CA'],
    [['fr-BE'], 'fr'],
    [['es-MX'], 'es-MX'],
    [['es-ES'], 'es'],
    [['pt-BR'], 'pt-BR'],
    [['en-AU', 'en-US'], 'en-GB'],
    [['en_IN'], 'en-GB'],
    [['en-001'], 'en-GB'],
    [['en-CA'], 'en'],
    [['en'], 'en'],
    [['zh-Hans-CN'], 'zh-Hans'],
    [['zh-TW'], 'zh-Hant'],
    [['zh-Hant-HK'], 'zh-Hant'],
    [['zh-CN'], 'zh'],
    [['nb_NO'], 'nb'],
    [['eo'], 'en'],
    [[], 'en'],
  ])('%j reads %s', (preferred, tag) => expect(findLanguageTag(preferred)).toBe(tag));

  it.each([
    ['zh-Hans', 'zh'],
    ['zh-Hant', 'zh-Hant'],
    ['nb', 'no'],
    ['es-MX', 'es-419'],
    ['es', 'es'],
    ['pt-BR', 'pt-br'],
  ])('%s is %s to the platform', async (tag, code) =>
    expect((await startWith(tag)).i18n.languageTagForAPI()).toBe(code),
  );
});

describe('texts', () => {
  let runtime: Awaited<ReturnType<typeof startWith>>;
  beforeEach(async () => {
    runtime = await startWith('en');
  });

  it('finds and fills texts, and shows the key where there is none', () => {
    const { i18n, tUntyped } = runtime;
    expect(i18n.t('mobile.Invalid URL. Please insert the URL of an existing platform.')).toBe(
      'Invalid URL. Please insert the URL of an existing platform.',
    );
    expect(i18n.t('mobile.Step {{begin}} of {{end}}', { begin: 2, end: 5 })).toBe('Step 2 of 5');
    expect(i18n.t('standard.{n} users', { n: 0 })).toBe('0 users');
    expect(i18n.t('standard.Welcome {user}!', { user: '$& {{user}}' })).toBe('Welcome $& {{user}}!');
    expect(tUntyped('webhookauth.confirm {{x}}. Now', { x: 1 })).toBe('Confirm {{x}}. Now');
    expect(tUntyped('mobile.constructor')).toBe('Constructor');
    expect(tUntyped('constructor.name')).toBe('Name');
    expect(tUntyped('no dot')).toBe('');
  });

  it('keeps the parts of a date together where the text runs the other way', async () => {
    const { i18n } = await startWith('ar');
    const { dayjs } = await import('./dates');
    const date = dayjs('2027-04-01').format('L');
    i18n.merge({ standard: { 'Expires on {date}': 'Expires on {{date}}' } });
    expect(i18n.t('standard.Expires on {date}', { date })).toBe(`Expires on \u2068${date}\u2069`);
    i18n.merge({ standard: { 'Expires on {date}': 'تنتهي في {{date}}' } });
    expect(i18n.t('standard.Expires on {date}', { date: '04/01/2027' })).toBe('تنتهي في \u206804/01/2027\u2069');
  });

  it.each([
    ['bs', 'prije 5 dana'],
    ['de', 'vor 5 Tagen'],
    ['es-PE', 'hace 5 días'],
  ])('tells past times in %s', async (tag, text) => {
    await startWith(tag);
    const { dayjs } = await import('./dates');
    expect(dayjs().subtract(5, 'day').fromNow()).toBe(text);
  });

  it.each([
    ['en-GB', '4.5', '69.00 EUR'],
    ['de', '4,5', '69,00 EUR'],
    ['es-MX', '4.5', '69.00 EUR'],
    ['fa', '4.5', '69.00 EUR'],
  ])('writes numbers and prices in %s', async (tag, rating, price) => {
    await startWith(tag);
    const { addCurrencyToPrice, formatNumber } = await import('./numbers');
    expect([formatNumber(4.48, 1), formatNumber(4), formatNumber('3.5/10')]).toEqual([rating, '4', '3.5/10']);
    expect([69, '69.00'].map((amount) => addCurrencyToPrice('EUR', undefined, amount))).toEqual([price, price]);
  });

  it('lays the texts of the platform over its own, the last ones only', () => {
    const { i18n, tUntyped, Labels } = runtime;
    i18n.merge({ standard: { Webinar: 'Live class' }, campus: { Hi: 'Hello {{name}}' } });
    expect(i18n.t('standard.Webinar')).toBe('Live class');
    expect(Labels.get('my-course', 'webinar')).toBe('Live class');
    expect(i18n.t('standard.Cancel')).toBe('Cancel');
    expect(tUntyped('campus.Hi', { name: 'Ada' })).toBe('Hello Ada');
    i18n.merge({});
    expect(i18n.t('standard.Webinar')).toBe('Webinar');
  });

  it('names the words of the platform', () => {
    const { Labels } = runtime;
    expect(Labels.get('asset', 4)).toBe('PPT');
    expect(Labels.get('itemTypes', 'toString')).toBe('itemTypes:toString');
    expect(Labels.get('', 'test')).toBe('');
  });
});

describe('texts by language', () => {
  const texts = { en: 'Hello', 'ES-419': 'Hola', no: 'Hei', it: '', fr: 'Salut' };
  it.each([
    ['es-PE', texts, 'en', false, 'Hola'],
    ['nn', texts, 'en', false, 'Hei'],
    ['en-IN', texts, 'fr', false, 'Hello'],
    ['fr-CA', texts, 'en', false, 'Salut'],
    ['zh-Hant', { ...texts, zh: '你好' }, 'en', false, 'Hello'],
    ['it', texts, 'en', false, 'Hello'],
    ['it', { it: null, de: '', fr: 'Salut' }, 'en', false, 'Salut'],
    ['it', { fr: 'Salut' }, 'en', true, undefined],
    ['it', undefined, 'en', false, undefined],
  ])('%s reads %j', async (tag, record, fallback, strict, text) => {
    const { i18n } = await startWith(tag);
    expect(i18n.getTranslationFromObject(record, fallback, strict)).toBe(text);
  });
});
