import { getOwn } from 'App/Utils/Basics/getOwn';

import { t, type TranslationKey } from './i18n';

type LabelGroup = Record<string, TranslationKey>;

const catalogCourse: LabelGroup = {
  classroom: 'standard._CLASSROOM',
  elearning: 'standard._ELEARNING',
  webinar: 'standard.Webinar',
  learning_plan: 'standard.Learning Plan',
};

const learningPlan: LabelGroup = { learning_plan: 'standard.Learning Plan' };

const itemTypes = {
  scormorg: 'storage._LONAME_scormorg',
  test: 'storage._LONAME_test',
  poll: 'storage._LONAME_poll',
  survey: 'storage._LONAME_poll',
  htmlpage: 'storage._LONAME_htmlpage',
  // A namespace of its own: the platform's texts are spelled so.
  html: 'storge._LONAME_htmlpage',
  deliverable: 'deliverable._LONAME_deliverable',
  authoring: 'authoring.Slides',
  pdf: 'app5813.PDF',
  excel: 'app5813.Excel',
  images: 'standard._IMAGES',
  'e-signature': 'esignature.E-Signature',
  video: 'app5813.Video',
  image: 'app5813.Image',
  link: 'app5813.Link',
  playlist: 'standard.Playlist',
  'external-content': 'player.External content',
  EsAgentKnowledgeAsset: 'app5813.Asset',
  tincan: 'storage.TinCan',
  aicc: 'standard.AICC',
  lti: 'standard.LTI',
  otj: 'standard.Observation Checklist',
  folder: 'standard.Folder',
  file: 'app5813.File',
  googledrive: 'app5813.Google Drive',
  youtube: 'storage.Youtube video',
  vimeo: 'storage.Vimeo video',
  wistia: 'storage.Wistia video',
} satisfies LabelGroup;

const groups: Record<string, LabelGroup> = {
  'my-course': { ...catalogCourse, 'e-learning': 'standard._ELEARNING' },
  'catalog-course': catalogCourse,
  'my-lp': learningPlan,
  'catalog-lp': learningPlan,
  playlist: { 19: 'standard.Playlist' },
  asset: {
    1: 'app5813.Video',
    2: 'app5813.Document',
    3: 'app5813.Excel',
    5: 'app5813.PDF',
    6: 'app5813.Text',
    7: 'app5813.Image',
    8: 'app5813.Question',
    9: 'app5813.Answer',
    10: 'app5813.Other',
    11: 'app5813.Other',
    12: 'profile._USER_AUDIO',
    13: 'app5813.Archive',
    15: 'app5813.Link',
    16: 'app5813.Google Document',
    17: 'app5813.Google Sheet',
    18: 'app5813.Google Slide',
    20: 'storage.Youtube video',
    21: 'storage.Vimeo video',
    22: 'storage.Wistia video',
    23: 'app5813.Video',
  },
  itemTypes,
};

/** Names that are the same in every language. */
const properNames = {
  'asset:4': 'PPT',
  'itemTypes:ppt': 'PPT',
  'itemTypes:elucidat': 'Elucidat',
};

type ProperName<Key> = Key extends `itemTypes:${infer Type}` ? Type : never;
/** The types of learning objects that have a word: a player for any other doesn't compile. */
export type NamedType = keyof typeof itemTypes | ProperName<keyof typeof properNames>;

const taskKinds: LabelGroup = {
  upcoming_ilt_webinars: 'mobile.Upcoming ILT Courses',
  upcoming_deadline: 'mobile.Deadlines',
  assignments_to_check: 'mobile.Assignments',
  not_started: 'mobile.Courses Not Started',
  in_progress: 'mobile.Courses In Progress',
  checklist_requiring_action: 'standard.Checklists',
};

/** What a row of the task list is called, and the list behind it. */
export const getTaskListItemTitle = (kind: string): string => {
  const translationKey = getOwn(taskKinds, kind);
  return translationKey ? t(translationKey) : '';
};

export const Labels = {
  /** What the learner reads for a word of the platform, such as "classroom" in the group "my-course". */
  get: (group: string, key: string | number): string => {
    if (!group || key === '') return '';
    const translationKey = getOwn(getOwn(groups, group) ?? {}, key);
    return translationKey ? t(translationKey) : (getOwn(properNames, `${group}:${key}`) ?? `${group}:${key}`);
  },
};
