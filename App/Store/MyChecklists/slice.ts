import { widgetSlice } from '../core/widgetSlice';
import { myChecklistsActions } from './actions';

export const myChecklistsReducer = widgetSlice(myChecklistsActions, {
  // A checklist that was assigned meanwhile pushes the last one of a page onto the next.
  join: (held, page) => ({
    ...page,
    items: [...held.items, ...page.items.filter(({ id }) => !held.items.some((other) => other.id === id))],
  }),
});
