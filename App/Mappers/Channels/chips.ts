import { t } from 'App/I18n/i18n';

import { type Flag, type Id, toUnescapedText } from '../answerFields';

/** A channel or a tag in the administration's lists. */
export interface RawChip {
  id: Id;
  name?: string | null;
  can_upload?: Flag;
  upload_permission?: string | null;
}

/** A channel or a tag to choose. */
export interface ChipData {
  key: string;
  value: string;
  description: string;
}

export const toChip = ({ id, name, upload_permission }: RawChip): ChipData => ({
  key: String(id),
  value: toUnescapedText(name),
  description: upload_permission === 'everyone_with_pr' ? t('mobile.Requires Experts Peer Review') : '',
});
