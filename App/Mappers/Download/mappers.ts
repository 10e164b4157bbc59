import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { type CdnAccess, noCdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toList,
  toOptionalId,
  toOptionalNumber,
  toOptionalText,
  toText,
} from '../answerFields';
import type * as Raw from './answer';
import type * as Records from './records';

export const cmiListToObject = (list: readonly Records.CmiItem[]): Record<string, string> =>
  Object.fromEntries(list.map(({ key, value }) => [key, value]));

export const cmiObjectToList = (cmi: object): Records.CmiItem[] =>
  Object.entries(cmi).map(([key, value]) => ({ key, value: String(value ?? '') }));

/** A number stays as it is; of a text the leading digits count. */
export const toLeadingNumber = (value: unknown): number =>
  (typeof value === 'number' ? value : Number.parseInt(toText(value), 10)) || 0;

const toScoItem = (raw: Raw.RawScoItem): Records.ScoItem => ({
  scoId: toText(raw.sco_id),
  launchUrl: toText(raw.launch_url),
  requirements: raw.requirements ? [raw.requirements] : [],
  masteryScore: toLeadingNumber(raw.mastery_score),
});

const toMetadata = ({ external, ...raw }: Raw.RawDownloadMetadata): Records.DownloadMetadata => ({
  presentationOrder: toList(raw.presentation_order).map(toText),
  prerequisites: toList(raw.prerequisites).map(toText),
  seekMode: toOptionalText(raw.seek_mode),
  external: external
    ? {
        deepLinkPlay: toOptionalText(external.deeplink_play),
        deepLinkDownload: toOptionalText(external.deeplink_download),
      }
    : undefined,
  scormVersion: toOptionalText(raw.scorm_version),
  scoItems: toList(raw.scorm_items).map(toScoItem),
});

const toTracking = (raw: Raw.RawDownloadTracking): Records.DownloadCourseObject['tracking'] => ({
  bookmark: toLeadingNumber(raw.bookmark),
  scoItems: toList(raw.scorm_items).map(({ sco_id, cmi }) => ({
    scoId: toText(sco_id),
    cmiList: cmiObjectToList(requireRecord(cmi, 'scorm_items.cmi')),
  })),
});

const toDownloadCourseObject = (raw: Raw.RawDownloadObject, cdn: CdnAccess): Records.DownloadCourseObject => {
  const uri = toAddress(raw.path);
  return {
    id: extractLoId(toText(raw.id)),
    type: toText(raw.type),
    resourceId: toOptionalId(raw.resource_id) ?? '',
    path: uri && getUriWithCdnQs({ uri, ...cdn }),
    metadata: toMetadata(raw.metadata ?? {}),
    tracking: toTracking(raw.tracking ?? {}),
  };
};

export const toDownloadCourse = (raw: Raw.RawDownloadCourse, cdn = noCdnAccess): Records.DownloadCourse => ({
  totalSize: toOptionalNumber(requireRecord(raw, 'data').total_size) ?? 0,
  jobStatus: toText(raw.job_status),
  los: requireRecords(raw.los, 'los').map((lo) => toDownloadCourseObject(lo, cdn)),
});
