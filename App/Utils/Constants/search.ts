import { TYPE_ASSET, TYPE_GENERIC_COURSE, TYPE_LEARNING_PLAN, TYPE_LO } from './content';

export const SEARCH_STATUS = {
  suggestion: 'SUGGESTIONS',
  search: 'SEARCH',
  latest: 'LATEST',
} as const;
/** The group that holds the results of all others. */
export const ALL_RESULTS_GROUP = 6;
export const SEARCH_TYPES = {
  EsAgentPlan: TYPE_LEARNING_PLAN,
  EsAgentKnowledgeAsset: TYPE_ASSET,
  EsAgentLo: TYPE_LO,
  EsAgentCourse: TYPE_GENERIC_COURSE,
} as const;
export const EXPERTISE = { 1: 'BEGINNER', 2: 'INTERMEDIATE', 3: 'ADVANCED', 4: 'EXPERT' } as const;
