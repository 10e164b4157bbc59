import { useState } from 'react';

import type { PolicyField } from 'App/Mappers/Policy/records';

export type PolicyTicks = ReturnType<typeof usePolicyFields>;

/** Keeps a learner's ticks on top of the given boxes. `missing` counts the mandatory ones without a tick. */
export const usePolicyFields = (given: readonly PolicyField[]) => {
  const [flipped, setFlipped] = useState<readonly string[]>([]);
  const fields = given.map((field) => (flipped.includes(field.id) ? { ...field, answer: !field.answer } : field));
  return {
    fields,
    missing: fields.filter(({ mandatory, answer }) => mandatory && !answer).length,
    onCheckPress: (id: string) =>
      setFlipped((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id])),
    reset: () => setFlipped([]),
  };
};
