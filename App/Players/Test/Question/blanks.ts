const TOKEN = /\[answ \d+\]/g;

export const BLANK_ELEMENT = 'client:blank';

/** The blanks of a title, each once, in their order. A token such as "[answ 2]" is its blank's key in every map. */
export const findBlanks = (title: string): string[] => [...new Set(title.match(TOKEN))];

/** Only the author's title is markup. What the learner types is looked up when a blank is drawn, and never parsed. */
export const toMarkup = (title: string): string =>
  title.replace(TOKEN, (token) => `<${BLANK_ELEMENT} id="${token}"></${BLANK_ELEMENT}>`);
