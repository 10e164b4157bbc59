type KnobValue = string | number | boolean;
export type KnobValues = Readonly<Record<string, KnobValue>>;

interface SelectKnob {
  kind: 'select';
  label: string;
  /** Absent until the first choice. */
  value?: string;
  options: readonly { name: string; value: string }[];
}

export type Knob =
  | { kind: 'text'; label: string; value: string }
  | { kind: 'boolean'; label: string; value: boolean }
  | { kind: 'number'; label: string; value: number }
  | SelectKnob;

/** A story asks for its inputs while it is drawn; each question becomes a control beside it. */
export interface Knobs {
  text: (label: string, initial: string) => string;
  boolean: (label: string, initial: boolean) => boolean;
  number: (label: string, initial: number) => number;
  /** `options` are the values, or the values by what they are called. */
  select: <const Value extends string, const Initial extends Value | undefined>(
    label: string,
    options: readonly Value[] | Readonly<Record<string, Value>>,
    initial: Initial,
  ) => Value | Initial;
  /** Grows with each change: as the key of a view it makes that view start anew. */
  revision: number;
}

/** Draws with the values that were chosen so far, and tells which controls the drawing asked for. */
export const drawWithKnobs = <View>(
  draw: (knobs: Knobs) => View,
  values: KnobValues,
  revision = 0,
): { view: View; knobs: Knob[] } => {
  const asked = new Map<string, Knob>();
  const ask = (knob: Knob) => void asked.set(knob.label, knob);
  const view = draw({
    text: (label, initial) => {
      const chosen = values[label];
      const value = typeof chosen === 'string' ? chosen : initial;
      ask({ kind: 'text', label, value });
      return value;
    },
    boolean: (label, initial) => {
      const chosen = values[label];
      const value = typeof chosen === 'boolean' ? chosen : initial;
      ask({ kind: 'boolean', label, value });
      return value;
    },
    number: (label, initial) => {
      const chosen = values[label];
      const value = typeof chosen === 'number' ? chosen : initial;
      ask({ kind: 'number', label, value });
      return value;
    },
    select: (label, options, initial) => {
      const entries = Array.isArray(options)
        ? options.map((value) => [value, value] as const)
        : Object.entries(options);
      const chosen = entries.find(([, value]) => value === values[label]);
      const value = chosen ? chosen[1] : initial;
      ask({ kind: 'select', label, value, options: entries.map(([name, option]) => ({ name, value: option })) });
      return value;
    },
    revision,
  });
  return { view, knobs: [...asked.values()] };
};

export interface Variation {
  name: string;
  values: KnobValues;
}

const LONG_TEXT =
  'Understanding the responsibilities of everybody who takes part in an international onboarding programme';

/** Texts that name something, such as a picture, are no texts to read. */
const isProse = ({ kind, label }: Knob) => kind === 'text' && !/icon|ur[il]|colou?r|format|size/i.test(label);

/** The states that a story can show: each choice by itself, and one with long texts. */
export const getVariations = (knobs: readonly Knob[]): Variation[] => {
  const prose = knobs.filter(isProse);
  const choices = knobs.flatMap((knob): Variation[] => {
    const { label } = knob;
    if (knob.kind === 'boolean')
      return [{ name: `${label}: ${knob.value ? 'off' : 'on'}`, values: { [label]: !knob.value } }];
    if (knob.kind !== 'select') return [];
    return knob.options
      .filter(({ value }) => value !== knob.value)
      .map(({ name, value }) => ({ name: `${label}: ${name || 'none'}`, values: { [label]: value } }));
  });
  const longTexts = { name: 'Long texts', values: Object.fromEntries(prose.map(({ label }) => [label, LONG_TEXT])) };
  return [{ name: 'As it comes', values: {} }, ...choices, ...(prose.length ? [longTexts] : [])];
};
