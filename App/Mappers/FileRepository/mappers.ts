import { requireRecord, toList, toOptionalText, toText, toUnescapedText } from '../answerFields';
import type { RawCourseFile, RawRepositoryFolder, RawRepositoryItem } from './answer';
import type { FileData, FileRepositoryItem } from './records';

const getKind = ({ file_type, icon }: RawRepositoryItem): FileRepositoryItem['kind'] => {
  if (file_type !== '') return 'document';
  return icon === 'folder-outline' ? 'folder' : 'link';
};

const toFileRepositoryItem = (raw: RawRepositoryItem): FileRepositoryItem => ({
  id: toText(raw.id),
  title: toUnescapedText(raw.title),
  kind: getKind(raw),
  type: toText(raw.file_type),
  icon: toText(raw.icon),
});

export const toFileRepositoryFolder = (raw: RawRepositoryFolder): FileRepositoryItem[] =>
  toList(requireRecord(raw, 'folder').data?.items).map(toFileRepositoryItem);

export const toFileData = (raw: RawCourseFile | undefined): FileData => {
  const file = requireRecord(raw?.Files, 'Files');
  return {
    originalFilename: toText(file.original_filename),
    path: toOptionalText(file.path)?.trim() ?? '',
    title: toUnescapedText(file.title),
  };
};
