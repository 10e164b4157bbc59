import { t } from 'App/I18n/i18n';
import { getOwn } from 'App/Utils/Basics/getOwn';

const PAGE = 10;

/** "3 of 12" */
export const toPlaceText = (index: number, count: number): string => `${index + 1} ${t('standard.of')} ${count}`;

export const keepWithin = (index: number, count: number): number => Math.max(0, Math.min(index, count - 1));

export const getIndexForKey = (key: string, index: number, count: number): number | undefined =>
  getOwn(
    { ArrowUp: index - 1, ArrowDown: index + 1, PageUp: index - PAGE, PageDown: index + PAGE, Home: 0, End: count - 1 },
    key,
  );

/** Where a row can be sent with one press: to either end, or one place on. */
export const getOfferedIndexes = (index: number, count: number): number[] =>
  [...new Set([0, index - 1, index + 1, count - 1])].filter(
    (target) => target !== index && target >= 0 && target < count,
  );

export const moveItem = <Item>(items: readonly Item[], from: number, to: number): Item[] =>
  items.toSpliced(from, 1).toSpliced(to, 0, ...items.slice(from, from + 1));
