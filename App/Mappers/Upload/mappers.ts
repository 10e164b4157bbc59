import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { MalformedAnswerError, requireRecord, toText } from '../answerFields';
import type { RawPresignedUrl } from './answer';
import type { PresignedUrl } from './records';

export const toPresignedUrl = (answer: RawPresignedUrl): PresignedUrl => {
  const raw = requireRecord(answer, 'data');
  const url = toText(raw.url);
  if (!url) throw new MalformedAnswerError('url', 'an address');
  return {
    url: buildUrlWithProtocol(url),
    fileName: toText(raw.fileName),
    fileNameHashed: toText(raw.filename_hashed),
  };
};
