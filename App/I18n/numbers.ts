import { decodeEntities } from 'App/Utils/Basics/Html/decodeEntities';

import { i18n } from './i18n';

let decimalMark: string | undefined;

/** "4.5" in English, "4,5" in German, with the figures that dates have. A text that is more than a number stays as it is. */
export const formatNumber = (value: number | string, decimals?: number): string => {
  const text = typeof value === 'number' && decimals !== undefined ? value.toFixed(decimals) : String(value);
  decimalMark ??= new Intl.NumberFormat(i18n.languageTag, { numberingSystem: 'latn' }).format(1.5).charAt(1);
  return /^-?\d+\.\d+$/.test(text) ? text.replace('.', decimalMark) : text;
};

export const addCurrencyToPrice = (
  label: string | undefined,
  symbol: string | undefined,
  price: string | number,
): string => {
  const currency = symbol ? decodeEntities(symbol) : (label ?? '');
  return `${formatNumber(price, 2)} ${currency}`.trimEnd();
};
