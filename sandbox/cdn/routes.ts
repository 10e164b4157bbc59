import type { RawCdnData } from 'App/Mappers/Cdn/mappers';

import { signedIn } from '../routing';
import { cdnData, grantCdnAccess } from './access';

export const cdnRoutes = [
  signedIn.get('/manage/v1/cdn-cookies/urls', ({ data, platform }): { data: RawCdnData } => ({
    data: {
      creation_url: `${platform.foreignAddress}/cdn/cookies?${new URLSearchParams(grantCdnAccess(data)).toString()}`,
      destruction_url: `${platform.foreignAddress}/cdn/cookies/delete`,
      expires: data(cdnData).seconds,
    },
  })),
];
