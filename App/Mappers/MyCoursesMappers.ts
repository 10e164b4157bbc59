import { t } from 'App/I18n/i18n';
import type { TranslationKey } from 'App/I18n/i18n';
import { type GlyphName, Icons } from 'App/Theme/Icons';
import { TYPE_ASSET, TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_LEARNING_PLAN, TYPE_PLAYLIST, TYPE_WEBINAR } from 'App/Utils/AppConstants';
import { CardType } from 'App/Utils/CardType';
import { buildUrlWithProtocol } from 'App/Utils/UrlHelpers';

import { type Owner, toOwner } from './ChannelWidgetMappers';
import type { RawCourseAndLP, RawCoursesAndLP } from './MyCoursesAnswer';
import { requireList, requireRecord, toOptionalId } from './answerFields';

/** A course or learning plan of the learner, as cards show it. */
export interface CourseAndLP {
  _type: typeof CardType.COURSE_AND_LP;
  id: string;
  type: string;
  uri?: string | undefined;
  imageUrl: string;
  title: string;
  typeIcon: GlyphName;
  /** In seconds. */
  duration?: number | null | undefined;
  isNew: boolean;
  expirationDate?: string | null | undefined;
  status: string;
  statusId: string;
  canEnter: boolean;
  /** Why it can't be entered, in the platform's words. */
  reason?: string | null | undefined;
  coursesCount: number;
  level: string;
  language: string;
  rating?: string | undefined;
  owner?: Owner | undefined;
  isLearningPlan: boolean;
  isElearning: boolean;
  isWebinar: boolean;
  isClassroom: boolean;
  isAsset: boolean;
  showWaiting: boolean;
  /** What the learner may do with it: "Hide", "Unhide", "MarkAsOutdated", "AddToPlaylist". */
  actions: string[];
  hidden: boolean;
  outdated: boolean;
  courseBeginDate: string | null;
  courseEndDate: string | null;
  enrollBeginDate: string | null;
  enrollEndDate: string | null;
}

export interface CourseAndLPList {
  items: CourseAndLP[];
  /** How many the platform has. */
  totalCount: number;
  hasMoreData: boolean;
}

const levels: Record<string, TranslationKey | undefined> = {
  learner: 'levels._LEVEL_3',
  tutor: 'levels._LEVEL_4',
  instructor: 'levels._LEVEL_6',
  coach: 'levels._LEVEL_8',
};

export const toLevelTranslation = (level: string): string => {
  const word = level.toLowerCase();
  const key = Object.hasOwn(levels, word) ? levels[word] : undefined;
  return key ? t(key) : level;
};

export const toCourseAndLPWidgetData = (raw: RawCourseAndLP): CourseAndLP => {
  const { type, status } = raw;
  const isAsset = raw.type_id === TYPE_ASSET || raw.type_id === TYPE_PLAYLIST;
  const actions = (raw.actions ?? []).map((action) => action.type);
  return {
    _type: CardType.COURSE_AND_LP,
    id: String(raw.id),
    type,
    uri: raw.url,
    imageUrl: raw.image_url ? buildUrlWithProtocol(raw.image_url) : '',
    title: raw.name,
    typeIcon: Icons.getUntyped(type),
    duration: raw.duration,
    isNew: raw.is_new ?? false,
    expirationDate: raw.course_end_date,
    status: status ?? '',
    statusId: toOptionalId(raw.status_id) ?? '',
    canEnter: raw.can_enter ?? true,
    reason: raw.can_enter_reason,
    coursesCount: raw.courses_count ?? 0,
    level: raw.level ? toLevelTranslation(raw.level) : '',
    language: raw.lang_code ?? '',
    rating: raw.rating ? String(raw.rating) : undefined,
    owner: raw.owner ? toOwner(raw.owner) : undefined,
    isLearningPlan: type === TYPE_LEARNING_PLAN,
    isElearning: type === TYPE_ELEARNING,
    isWebinar: type === TYPE_WEBINAR,
    isClassroom: type === TYPE_CLASSROOM,
    isAsset,
    showWaiting: status === 'waiting' || status === 'subscription_to_confirm',
    actions: isAsset ? actions.toReversed() : actions,
    hidden: raw.hidden ?? false,
    outdated: raw.outdated?.already_marked ?? false,
    courseBeginDate: raw.course_begin_date || null,
    courseEndDate: raw.course_end_date || null,
    enrollBeginDate: raw.enroll_begin_date || null,
    enrollEndDate: raw.enroll_end_date || null,
  };
};

export const toCoursesAndLPWidget = (answer: RawCoursesAndLP): CourseAndLPList => {
  const { items, total_count, has_more_data } = requireRecord(answer.data, 'data');
  return { items: requireList(items, 'items').map(toCourseAndLPWidgetData), totalCount: total_count, hasMoreData: has_more_data };
};
