import { anyone, signedIn } from '../routing';
import { siteData } from './data';

export const siteRoutes = [
  anyone.get('/manage/v1/mobile/bootstrap', ({ data, space }) => ({
    data: { ...data(siteData).bootstrap, multidomain_id: space?.id ?? 0 },
  })),

  anyone.get('/manage/v1/auth0/settings', ({ data }) => ({ data: data(siteData).auth0 })),

  anyone.get('/manage/v1/site/translations', ({ data, query }) => ({
    data: data(siteData).texts[query.get('lang_code') ?? ''] ?? {},
  })),

  signedIn.get('/manage/v1/multidomain', ({ data, person, platform }) => ({
    data: {
      items: data(siteData)
        .spaces.filter(({ id }) => person.spaces.includes(id))
        .map(({ id, name, path }) => ({
          id,
          name,
          domain_url: `${platform.host}/${path}`,
          logo_url: `${platform.address}/pictures/mark.svg`,
        })),
    },
  })),
];
