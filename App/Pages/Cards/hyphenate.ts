const SOFT_HYPHEN = '\u00AD';
const VOWEL = '[aeiouyäöüåæøáéíóúàèìòùâêîôû]';
const CONSONANT = '[bcdfghjklmnpqrsvwxzßñç]';
/** Consonants that a syllable can begin with. */
const ONSET = 'sch[rlmnw]?|str|spr|ch|ph|th|qu|[bdfgkpt]r|[bfgkp]l|[bcdfghjklmnpqrstvwxzßñç]';

const longWord = /\p{L}{13,}/gu;
// Between two syllables that meet in several consonants: compound words are joined there. "ts" ends one, as in "Arbeits-".
const joint = new RegExp(
  `(${VOWEL}(?!(?:${ONSET})${VOWEL})(?:${CONSONANT}|t)*?(?:${CONSONANT}|t(?!s${VOWEL})))(?=(?:${ONSET})${VOWEL})`,
  'gi',
);

/** Tells where a long word may be broken: a card is narrower than many a German title. */
export const hyphenate = (text: string): string =>
  text.replace(longWord, (word) => word.replace(joint, `$1${SOFT_HYPHEN}`));
