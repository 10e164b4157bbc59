import { EXPERTISE } from 'App/Utils/Constants/search';

import { toText } from '../answerFields';

export interface Role {
  id: string;
  code: string;
  name: string;
  isCustom: boolean;
  canonicalName?: string | undefined;
  canonicalCode?: string | undefined;
}

export interface Skill {
  id: string;
  code: string;
  name: string;
  expertise?: string | undefined;
}

export interface RawSkill {
  id: number | string;
  code: string;
  name: string;
  /** 1 for a beginner to 4 for an expert; 0 or nothing when unknown. */
  expertise?: number | string | null;
}

export interface RawRole {
  id: number | string;
  code: string;
  name: string;
  is_custom: boolean;
  canonical_name?: string;
  canonical_code?: string;
}

const toExpertise = (level: RawSkill['expertise']): string | undefined =>
  Object.entries(EXPERTISE).find(([number]) => number === String(level))?.[1];

export const toSkill = (raw: RawSkill): Skill => ({
  id: String(raw.id),
  code: toText(raw.code),
  name: toText(raw.name),
  expertise: toExpertise(raw.expertise),
});

export const toRole = (raw: RawRole): Role => ({
  id: String(raw.id),
  code: toText(raw.code),
  name: toText(raw.name),
  isCustom: raw.is_custom,
  canonicalName: raw.canonical_name,
  canonicalCode: raw.canonical_code,
});
