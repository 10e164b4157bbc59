import { signedIn } from '../routing';

/** What the client asks after each sign-in to arrange its screens. */
export const sessionRoutes = [
  signedIn.get('/learn/v1/catalog_content/internal/preview', () => ({
    data: { items: [], extra_data: { has_more_data: false, cursor: 0 } },
    extra_data: { is_general_catalog: true },
  })),

  signedIn.get('/manage/v1/workforce/skills', () => ({ data: { items: [] } })),
];
