import { Labels } from 'App/I18n/Labels';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  requireRecords,
  toFlag,
  toHtml,
  toNumber,
  toOptionalDate,
  toOptionalFlag,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import { toCourseEnterStatus } from '../Course/mappers';
import type { RawLearningPlan, RawLearningPlanCourse } from './answer';
import type { LearningPlan, LearningPlanCourse } from './records';

const toLearningPlanCourse = (raw: RawLearningPlanCourse, cdn: CdnAccess): LearningPlanCourse => ({
  courseId: toText(raw.idCourse),
  name: toUnescapedText(raw.name),
  description: toHtml(raw.description),
  image: getUriWithCdnQs({ uri: toText(raw.image), ...cdn }),
  langCode: toText(raw.lang_code),
  type: toText(raw.course_type),
  typeLabels: Labels.get('my-course', toText(raw.course_type)),
  status: toText(raw.status),
  locked: toFlag(raw.locked),
  canEnter: toOptionalFlag(raw.can_enter),
  canEnterReason: toWords(raw.can_enter_reason) || undefined,
  statusMessage: toWords(raw.status_message),
  unlockingDatetime: toOptionalDate(raw.unlocking_datetime) ?? null,
});

export const toLearningPlan = (raw: RawLearningPlan, cdn: CdnAccess): LearningPlan => ({
  courseId: toText(requireRecord(raw, 'data').id),
  name: toUnescapedText(raw.name),
  description: toHtml(raw.description),
  image: getUriWithCdnQs({ uri: toText(raw.image), ...cdn }),
  certificateUrl: toOptionalText(raw.certificate_url),
  enterStatus: toCourseEnterStatus(raw.enter_status),
  completionPercentage: toNumber(raw.complete_percent),
  courses: requireRecords(raw.courses, 'courses').map((course) => toLearningPlanCourse(course, cdn)),
});
