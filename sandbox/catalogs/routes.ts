import type {
  RawCatalogPreview,
  RawCategories,
  RawCategory,
  RawGeneralPage,
  RawInternalCatalog,
  RawInternalPage,
  RawVirtualCatalog,
} from 'App/Mappers/Catalogs/answer';

import { Refusal } from '../answers';
import { getProviderCourse, getProviderOffers, PROVIDERS } from '../courses/marketplace';
import { getPage } from '../queries';
import { type SignedInCall, signedIn } from '../routing';
import { type Catalog, catalogs, catalogsData, categories, type Category, getOffers, rootCategory } from './data';
import { findOffers, toCatalogItemAnswer } from './items';
import { searchProvider, toProviderItemAnswer } from './providers';

const INTERNAL = '/learn/v1/catalog_content/internal';
const CATALOG_NOT_FOUND = 1001;

const providers = [
  { id: PROVIDERS.GO1, name: 'Partner library' },
  { id: PROVIDERS.LIL, name: 'Video lessons from our partners' },
];

const findCatalog = (id: string | undefined): Catalog => {
  const catalog = catalogs.find((candidate) => String(candidate.id) === id);
  if (!catalog) throw new Refusal(404, 'This catalogue does not exist', CATALOG_NOT_FOUND);
  return catalog;
};

/** Those of the learner's catalogues that the query names; all when it names none. */
const pickCatalogs = <Entry extends { id: number }>({ query, data }: SignedInCall, all: readonly Entry[]): Entry[] => {
  const ids = query.getAll('catalog_ids[]');
  return data(catalogsData).areAssigned ? all.filter(({ id }) => ids.length === 0 || ids.includes(String(id))) : [];
};

const getPreview = (call: SignedInCall): RawCatalogPreview => {
  const { query, data } = call;
  const count = Number(query.get('items_per_catalog'));
  const toInternal = (catalog: Catalog): RawInternalCatalog => {
    const offers = findOffers(call, getOffers(data, [catalog])).slice(0, count);
    return {
      extra_data: { id: catalog.id, name: catalog.name, description: '<p>Made by colleagues, for colleagues</p>' },
      data: { sub_items: offers.map((offer) => toCatalogItemAnswer(call, offer)) },
    };
  };
  const toVirtual = ({ id, name }: { id: number; name: string }): RawVirtualCatalog => ({
    is_virtual: '1',
    catalogue_id: id,
    catalogue_name: name,
    sub_items: getProviderOffers(data, id)
      .slice(0, count)
      .map((offer) => toProviderItemAnswer(call, offer)),
  });

  const all = pickCatalogs(call, [...catalogs, ...(query.get('virtual_catalogs') === '1' ? providers : [])]);
  if (query.get('sort_attr') === 'catalogue_name') all.sort((one, other) => one.name.localeCompare(other.name));
  else if (query.has('sort_attr')) all.sort((one, other) => one.id - other.id);
  if (query.get('sort_dir') === 'desc') all.reverse();

  const start = Number(query.get('cursor'));
  const end = start + (Number(query.get('page_size')) || all.length);
  const hasMore = start >= 0 && end < all.length;
  const page = start < 0 ? [] : all.slice(start, end);
  return {
    data: {
      items: page.map((catalog) => ('holds' in catalog ? toInternal(catalog as Catalog) : toVirtual(catalog))),
      extra_data: { has_more_data: hasMore, cursor: hasMore ? end : 0 },
    },
    extra_data: { is_general_catalog: !data(catalogsData).areAssigned },
  };
};

const getItemPage = (call: SignedInCall, among: readonly Catalog[]) => {
  const { items, ...counts } = getPage(findOffers(call, getOffers(call.data, among)), call.query);
  return { counts, items: items.map((offer) => toCatalogItemAnswer(call, offer)) };
};

const getInternalPage = (call: SignedInCall, among: readonly Catalog[]): RawInternalPage => {
  const { counts, items } = getItemPage(call, among);
  return { data: items.length > 0 ? { items: [{ data: { ...counts, sub_items: items } }] } : [] };
};

/** Only those that have something in them. */
const getCategories = ({ query, data }: SignedInCall): RawCategories => {
  const catalogId = query.get('catalog_id');
  const offers = getOffers(data, catalogId ? [findCatalog(catalogId)] : catalogs);
  const getChildren = (parent: Category) =>
    categories.filter(({ parentId, holds }) => parentId === parent.id && offers.some((offer) => holds(data, offer)));
  const toAnswer = (category: Category): RawCategory => ({
    id: category.id,
    title: category.title,
    has_child: getChildren(category).length > 0,
    is_root: category === rootCategory,
  });
  const node = categories.find(({ id }) => id === Number(query.get('node_id') ?? rootCategory.id));
  if (!node) throw new Refusal(404, 'This category does not exist');
  return { data: { items: getChildren(node).map(toAnswer) }, extra_data: toAnswer(node) };
};

export const catalogRoutes = [
  signedIn.get(`${INTERNAL}/preview`, getPreview),
  signedIn.get(INTERNAL, (call) => getInternalPage(call, pickCatalogs(call, catalogs))),
  signedIn.get(`${INTERNAL}/:id`, (call) => getInternalPage(call, [findCatalog(call.params.id)])),
  signedIn.get(`${INTERNAL}/general`, (call): RawGeneralPage => {
    const { counts, items } = getItemPage(call, catalogs);
    return { data: items.length > 0 ? { ...counts, items } : [] };
  }),
  signedIn.get('/learn/v1/categories', getCategories),

  signedIn.get('/zeph/marketplace/v1/courses/search', searchProvider),
  signedIn.get('/marketplace/v1/providers/course2', (call) =>
    call.query.has('course_id') ? getProviderCourse(call) : searchProvider(call),
  ),
];
