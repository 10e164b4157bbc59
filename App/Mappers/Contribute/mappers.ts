import { requireRecord, toText, toUnescapedText } from '../answerFields';
import type { RawOpenGraphTag } from './answer';
import type { OpenGraphTag } from './records';

export const toOpenGraphTag = (meta: RawOpenGraphTag | undefined): OpenGraphTag => {
  const { title, description, image } = requireRecord(meta, 'data');
  return {
    title: toUnescapedText(title),
    description: toUnescapedText(description),
    image: toText(image) || undefined,
  };
};
