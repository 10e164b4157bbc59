import { EXPERTISE } from 'App/Utils/Constants/search';

import { type Figure, type Flag, type Id, toFlag, toOptionalText, toText, toUnescapedText } from '../answerFields';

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
  id: Id;
  code: string;
  name: string;
  /** 1 for a beginner to 4 for an expert; 0 or nothing when unknown. */
  expertise?: Figure;
}

export interface RawRole {
  id: Id;
  code: string;
  name: string;
  is_custom?: Flag;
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
  levels.find(([number]) => number === toText(level))?.[1];

export const toSkill = (raw: RawSkill): Skill => ({
  id: toText(raw.id),
  code: toText(raw.code),
  name: toUnescapedText(raw.name),
  expertise: toExpertise(raw.expertise),
});

export const toRole = (raw: RawRole): Role => ({
  id: toText(raw.id),
  code: toText(raw.code),
  name: toUnescapedText(raw.name),
  isCustom: toFlag(raw.is_custom),
  canonicalName: toOptionalText(raw.canonical_name),
  canonicalCode: toOptionalText(raw.canonical_code),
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
