import { t, toCapitals, type TranslationKey } from 'App/I18n/i18n';
import { getOwn } from 'App/Utils/Basics/getOwn';

const kindNames: Readonly<Record<string, TranslationKey>> = {
  elearning: 'standard.E-Learning',
  learning_plan: 'standard.Learning Plan',
  classroom: 'standard.Classroom',
};

/** Empty for content that has no kind; `Labels` answers "asset:" and the number for a kind that it doesn't know. */
export const getKindBadgeText = (typeLabel: string): string => {
  if (typeLabel === 'default' || typeLabel.startsWith('asset:')) return '';
  const key = getOwn(kindNames, typeLabel);
  return toCapitals(key ? t(key) : typeLabel);
};
