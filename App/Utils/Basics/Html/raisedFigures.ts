// Phones write no text above or below its line, and "10<sup>9</sup>" would read 109. Most signs of a formula have
// characters of their own there.

const toMap = (signs: string, written: string) =>
  new Map(Array.from(signs, (sign, place): [string, string] => [sign, written.charAt(place)]));

const scripts: Readonly<Record<string, ReadonlyMap<string, string>>> = {
  sup: toMap('0123456789+-−=()/., abcdefghijklmnoprstuvwxyz', '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁼⁽⁾⁄·· ᵃᵇᶜᵈᵉᶠᵍʰⁱʲᵏˡᵐⁿᵒᵖʳˢᵗᵘᵛʷˣʸᶻ'),
  sub: toMap('0123456789+-−=()/., aehijklmnoprstuvx', '₀₁₂₃₄₅₆₇₈₉₊₋₋₌₍₎⁄., ₐₑₕᵢⱼₖₗₘₙₒₚᵣₛₜᵤᵥₓ'),
};

export const isScript = (name: string): boolean => Object.hasOwn(scripts, name);

/** Nothing for what has no such characters, and for words: "1st" reads well as it is. */
export const getRaiser = (name: string, text: string): ((part: string) => string) | undefined => {
  const script = scripts[name];
  const signs = Array.from(text.trim());
  if (!script || (signs.length > 1 && !/[\d+=−-]/.test(text)) || !signs.every((sign) => script.has(sign)))
    return undefined;
  return (part) => Array.from(part, (sign) => script.get(sign) ?? '').join('');
};
