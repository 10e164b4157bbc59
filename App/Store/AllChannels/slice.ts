import { widgetSlice } from '../core/widgetSlice';
import { allChannelsActions } from './actions';

export const allChannelsReducer = widgetSlice(allChannelsActions, {
  join: (held, page) => {
    // A channel that was added meanwhile pushes a known one onto the next page. Pages of items have no id.
    const known = new Set(held.channels.map(({ id }) => id));
    return { ...page, channels: [...held.channels, ...page.channels.filter(({ id }) => !id || !known.has(id))] };
  },
});
