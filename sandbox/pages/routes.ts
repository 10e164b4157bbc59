import { Refusal } from '../answers';
import { signedIn } from '../routing';
import { pagesData } from './data';
import { intranetRoute } from './intranet';

export const pageRoutes = [
  signedIn.get('/pages/v1/pages/:id', ({ params, data }) => {
    const { pages, refusedPages } = data(pagesData);
    const page = pages.find(({ id }) => String(id) === params.id);
    if (!page) throw new Refusal(404, 'There is no such page');
    if (refusedPages.has(Number(page.id))) throw new Refusal(403, 'This page is not for you');
    return { data: page };
  }),
  intranetRoute,
];
