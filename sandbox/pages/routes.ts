import { Refusal } from '../answers';
import { signedIn } from '../routing';
import { pagesData } from './data';
import { intranetRoute } from './intranet';
import { translateName } from './names';

export const pageRoutes = [
  signedIn.get('/pages/v1/pages/:id', ({ params, data, person }) => {
    const { pages, refusedPages } = data(pagesData);
    const page = pages.find(({ id }) => String(id) === params.id);
    if (!page) throw new Refusal(404, 'There is no such page');
    if (refusedPages.has(Number(page.id))) throw new Refusal(403, 'This page is not for you');
    const value = translateName(page.names.value, person.language);
    return { data: { ...page, names: { value } } };
  }),
  intranetRoute,
];
