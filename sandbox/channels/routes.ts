import type { RawChip } from 'App/Mappers/Channels/chips';

import { getVisibleAssets } from '../assets/data';
import { listAssets } from '../assets/list';
import { getPage } from '../queries';
import { signedIn } from '../routing';
import { channelsData, type Channel } from './data';

const toRawChip = ({ id, name, uploadPermission }: Channel): RawChip => ({
  id,
  name,
  can_upload: uploadPermission !== 'experts',
  upload_permission: uploadPermission,
});

export const channelRoutes = [
  signedIn.get('/manage/v1/channels', ({ data, query }) => {
    const search = query.get('search')?.toLowerCase() ?? '';
    const found = data(channelsData).channels.filter(({ name }) => name.toLowerCase().includes(search));
    return { data: getPage(found.map(toRawChip), query) };
  }),
  // What the channels hold; mentions search it for assets.
  signedIn.get('/learn/v1/channels', (call) => ({ data: listAssets(call, getVisibleAssets(call)) })),
];
