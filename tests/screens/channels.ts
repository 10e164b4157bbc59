import { visit } from '../visits/visit';

visit([
  { menu: 'All channels', see: 'Coffee craft' },
  { menu: 'Followed Channels', steps: ['Following'], see: 'Unfollow' },
  { menu: 'My channel', see: 'How we lay out the repair bench' },
  { menu: 'My skills', see: 'Five words that calm a caller down' },
  { menu: 'Service desk', see: 'Service technicians' },
]);
