import { type Check, type Fault, type Read, REAL } from './elements';

type Form = (value: string) => boolean;

export const IDENTIFIER = /^\S+$/;
export const LANGUAGE = /^(?:[a-z]{2,3}|[ix])(?:-[a-z\d]{1,8})*$/i;

const isIdentifier: Form = (value) => IDENTIFIER.test(value) && !/\[[,.:]]/.test(value);
const isTruth: Form = (value) => value === 'true' || value === 'false';
const isAnything: Form = () => true;

/** Any text, which may begin with its language: "{lang=de}Mahlgrad". */
export const isLocalized: Form = (value) => LANGUAGE.test(/^\{lang=([^}]*)}/.exec(value)?.[1] ?? 'en');

const listOf =
  (isItem: Form): Form =>
  (value) =>
    value.split('[,]').every(isItem);

const pairOf =
  (separator: string, isFirst: Form, isSecond: Form): Form =>
  (value) => {
    const [first = '', second, ...more] = value.split(separator);
    return second !== undefined && more.length === 0 && isFirst(first) && isSecond(second);
  };

const orEmpty =
  (form: Form): Form =>
  (value) =>
    value === '' || form(value);

/** A pattern may begin with switches such as "{case_matters=true}". */
const afterSwitches =
  (form: Form): Form =>
  (value) => {
    const rest = value.replace(/^(?:\{(?:case|order)_matters=(?:true|false)})+/, '');
    return !/^\{(?:case|order)_matters=/.test(rest) && form(rest);
  };

const isReal: Form = (value) => REAL.test(value);
const isChoice = orEmpty((value) => {
  const choices = value.split('[,]');
  return choices.every(isIdentifier) && new Set(choices).size === choices.length;
});
const isMatching = listOf(pairOf('[.]', isIdentifier, isIdentifier));
const isPerformance = listOf((step) => step !== '[.]' && pairOf('[.]', orEmpty(isIdentifier), isAnything)(step));

interface InteractionType {
  response: Form;
  /** Of a correct response, where it differs. */
  pattern?: Form;
  hasOnePattern?: boolean;
}

export const interactionTypes: Record<string, InteractionType> = {
  'true-false': { response: isTruth, hasOnePattern: true },
  choice: { response: isChoice },
  'fill-in': { response: listOf(isLocalized), pattern: afterSwitches(listOf(isLocalized)) },
  'long-fill-in': { response: isLocalized, pattern: afterSwitches(isLocalized) },
  likert: { response: isIdentifier, hasOnePattern: true },
  matching: { response: orEmpty(isMatching), pattern: isMatching },
  performance: { response: orEmpty(isPerformance), pattern: afterSwitches(isPerformance) },
  sequencing: { response: orEmpty(listOf(isIdentifier)) },
  numeric: { response: isReal, pattern: pairOf('[:]', orEmpty(isReal), orEmpty(isReal)), hasOnePattern: true },
  other: { response: isAnything, hasOnePattern: true },
};

const byType =
  (check: (type: InteractionType, value: string, name: string) => Fault | undefined): Check =>
  (value, name, read: Read) => {
    const type = interactionTypes[read(`${name.split('.', 3).join('.')}.type`) ?? ''];
    return type ? check(type, value, name) : 'dependency';
  };

export const learnerResponse = byType(({ response }, value) => (response(value) ? undefined : 'type'));

export const correctResponse = byType(({ response, pattern = response, hasOnePattern }, value, name) => {
  if (hasOnePattern && !name.endsWith('.0.pattern')) return 'setFailed';
  return pattern(value) ? undefined : 'type';
});
