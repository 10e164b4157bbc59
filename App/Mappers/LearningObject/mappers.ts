import { i18n } from 'App/I18n/i18n';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getUriWithCdnQs, getUrlParam, removeParam, updateParam } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  toAddress,
  toFlag,
  toList,
  toOptionalFlag,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import { toAssignmentItem } from '../Assignment/mappers';
import { toTrainingMaterialChecklist } from '../Checklist/mappers';
import { LTI_FIELDS, type RawAcknowledge, type RawLaunchParams, type RawTrackAnswer } from './answer';
import type { EmbeddableLo, LaunchParams, Subtitle } from './records';
import { toSurveyPages } from './surveys';

const scormLaunchTypes = { android: 'mobile_android', ios: 'mobile_ios', web: '' };

/** Authors paste addresses with characters that have no width. */
const sanitizeUrl = (url: unknown) => toText(url).replace(/\u200B|\u200C|\u200D|\uFEFF/g, '') || undefined;

/** Tells the platform's web player for which device and language it plays. */
const toPlayerUrl = (given: unknown, isScorm: boolean): string | undefined => {
  const address = toAddress(given);
  if (!address) return undefined;
  const withPlayer =
    isScorm && getUrlParam(address, 'player')
      ? updateParam({ url: address, key: 'player', value: 'mobile' })
      : removeParam(address, 'player');
  return Object.entries({
    launch_type: 'webapp',
    launch_type_mobile: isScorm ? scormLaunchTypes[DeviceInfo.system] : 'none',
    lang: i18n.languageTagForAPI(),
  }).reduce((url, [key, value]) => updateParam({ url, key, value }), withPlayer);
};

export const toMediaUrl = (given: unknown, cdn: CdnAccess): string | undefined => {
  const uri = toAddress(given);
  return uri && getUriWithCdnQs({ uri, ...cdn });
};

const toSubtitle = ({ subtitles }: RawLaunchParams, cdn: CdnAccess): Subtitle | undefined => {
  const all = toList(subtitles);
  const chosen = all.find((subtitle) => toFlag(subtitle.default)) ?? all[0];
  const src = toMediaUrl(chosen?.src, cdn);
  return chosen && src ? { label: toText(chosen.label), src, srclang: toText(chosen.srclang) } : undefined;
};

const toBookmark = (given: unknown) => {
  const place = Number(given);
  return Number.isFinite(place) && place > 0 ? place : 0;
};

export const toLaunchParams = (raw: RawLaunchParams, cdn: CdnAccess): LaunchParams => ({
  url: toPlayerUrl(sanitizeUrl(raw.url), false),
  originalUrl: sanitizeUrl(raw.url),
  bookmark: toBookmark(raw.bookmark),
  slides: toList(raw.slides).map((slide) => ({ uri: toMediaUrl(slide, cdn) ?? '' })),
  mp4Url: toMediaUrl(raw.mp4_url, cdn),
  hlsUrl: toMediaUrl(raw.hls_url, cdn),
  isSeekable: toOptionalFlag(raw.is_seekable),
  subtitles: toSubtitle(raw, cdn),
  surveyPages: raw.pages ? toSurveyPages(raw.pages) : undefined,
  completeOnOpen: raw.completion_mode === 'on_open',
  completion_mode: toOptionalText(raw.completion_mode),
  ...Object.fromEntries(LTI_FIELDS.map((name) => [name, toOptionalText(raw[name])])),
  oauth_skipped_params: toList(raw.oauth_skipped_params),
  ...toAssignmentItem(raw),
  assignment: toTrainingMaterialChecklist(raw.assignment),
});

export const toEmbeddableLO = (id: string, raw: RawLaunchParams, isScorm: boolean): EmbeddableLo => ({
  id,
  title: toUnescapedText(raw.title),
  url: toPlayerUrl(raw.launch_url, isScorm) ?? toPlayerUrl(sanitizeUrl(raw.url), isScorm),
  mobilePlayDeepLink: toText(raw.mobile_play_deeplink) || undefined,
  fileName: toText(raw.filename),
  fileSize: toText(raw.filesize),
});

export const toAcknowledge = ({ data }: RawTrackAnswer): RawAcknowledge =>
  requireRecord(data?.acknowledge, 'data.acknowledge');
