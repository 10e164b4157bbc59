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
  is_custom?: boolean | undefined;
  canonical_name?: string | undefined;
  canonical_code?: string | undefined;
}

/** What the platform takes: the learner's role and all her skills at once. */
export interface RawSkillProfile {
  areas_of_improvement: (RawSkill & { isSelected: true })[];
  occupation: RawRole;
}

const levels = Object.entries(EXPERTISE);

const toExpertise = (level: RawSkill['expertise']): string | undefined =>
  levels.find(([number]) => number === String(level))?.[1];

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
  isCustom: raw.is_custom ?? false,
  canonicalName: raw.canonical_name,
  canonicalCode: raw.canonical_code,
});

const toSkillRequest = ({ id, code, name, expertise }: Skill): RawSkillProfile['areas_of_improvement'][number] => ({
  id,
  code,
  name,
  // Whoever has not been asked yet is a beginner.
  expertise: Number(levels.find(([, word]) => word === expertise)?.[0] ?? 1),
  isSelected: true,
});

const toRoleRequest = ({ id, code, name, isCustom, canonicalName, canonicalCode }: Role): RawRole => ({
  id,
  code,
  name,
  is_custom: isCustom,
  canonical_code: canonicalCode,
  canonical_name: canonicalName,
});

export const toSetRoleSkillsRequest = (role: Role, skills: readonly Skill[]): RawSkillProfile => ({
  areas_of_improvement: skills.map(toSkillRequest),
  occupation: toRoleRequest(role),
});
