import { signedIn } from '../routing';

/** What the client asks after each sign-in to arrange its screens. */
export const sessionRoutes = [signedIn.get('/manage/v1/workforce/skills', () => ({ data: { items: [] } }))];
