/** The values of `name[0]`, `name[1]` ... */
export const getChoices = (query: URLSearchParams, name: string): string[] =>
  [...query].filter(([key]) => /^\w+\[\d+\]$/.test(key) && key.startsWith(`${name}[`)).map(([, value]) => value);

const DEFAULT_PAGE_SIZE = 20;

/** The part of a list that `page` and `page_size` ask for, with the platform's counts. A size of -1 asks for all. */
export const getPage = <Item>(all: readonly Item[], query: URLSearchParams) => {
  const asked = Number(query.get('page_size')) || DEFAULT_PAGE_SIZE;
  const size = asked < 0 ? all.length : asked;
  const page = Number(query.get('page')) || 1;
  const items = all.slice((page - 1) * size, page * size);
  return {
    items,
    count: items.length,
    total_count: all.length,
    total_page_count: Math.ceil(all.length / (size || 1)),
    current_page: page,
    has_more_data: all.length > page * size,
  };
};
