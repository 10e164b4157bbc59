import { type Figure, requireRecord, requireText, toNumber, toOptionalText } from '../answerFields';

export interface CdnUrls {
  /** Its query parameters open the content servers. */
  creation: string;
  destruction?: string | undefined;
}

export interface CdnData {
  urls: CdnUrls;
  /** Seconds for which the parameters hold. */
  expires: number;
}

export interface RawCdnData {
  creation_url: string;
  destruction_url?: string;
  expires: Figure;
}

const toCdnUrls = (raw: RawCdnData): CdnUrls => ({
  creation: requireText(raw.creation_url, 'creation_url'),
  destruction: toOptionalText(raw.destruction_url),
});

export const toCdnData = (raw: RawCdnData): CdnData => {
  const data = requireRecord(raw, 'data');
  return { urls: toCdnUrls(data), expires: toNumber(data.expires) };
};
