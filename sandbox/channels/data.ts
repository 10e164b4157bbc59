import { subjects } from '../courses/subjects';
import { defineData } from '../data';

export interface Channel {
  id: number;
  name: string;
  /** Who may share assets in it: everybody, everybody after an expert's review, or the experts alone. */
  uploadPermission: 'everyone' | 'everyone_with_pr' | 'experts';
}

const permissions: Record<number, Channel['uploadPermission']> = { 3: 'everyone_with_pr', 12: 'experts' };

/** Each subject of the catalogue has a channel with its id. */
export const channelsData = defineData(() => ({
  channels: subjects.map(({ id, name }): Channel => ({ id, name, uploadPermission: permissions[id] ?? 'everyone' })),
}));
