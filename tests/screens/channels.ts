import { see, seeNo } from '../visits/client';
import { visit } from '../visits/visit';

visit([
  {
    menu: 'All channels',
    steps: [
      { send: 'Follow, Coffee craft', to: 'POST /learn/v1/channels/follow' },
      { send: ['Following, Coffee craft', /^All Notifications/], to: 'PATCH /learn/v1/channels/follow/:id' },
      () => see(/^Notifications for Coffee craft/),
      {
        send: ['Following, Coffee craft', 'Unfollow', () => seeNo(/^All Notifications/), /^unfollow$/i],
        to: 'DELETE /learn/v1/channels/unfollow',
      },
    ],
    see: 'Follow, Coffee craft',
  },
  {
    menu: 'My channel',
    steps: [{ send: ['Options, Difficult calls', 'Hide'], to: 'PUT /share/v1/assets/:id/dismission' }],
    see: /successfully hidden/,
  },
  {
    menu: 'My skills',
    steps: [
      {
        send: ['Options, Ask one more question before you give advice', 'Not Interesting'],
        to: 'POST /share/v1/discover/exclusion',
      },
    ],
    see: 'Undo',
  },
  { menu: 'All channels', see: 'Coffee craft' },
  { menu: 'Followed Channels', steps: ['Following'], see: 'Unfollow' },
  { menu: 'My channel', see: 'How we lay out the repair bench' },
  { menu: 'My skills', see: 'Five words that calm a caller down' },
  { menu: 'Service desk', see: 'Service technicians' },
]);
