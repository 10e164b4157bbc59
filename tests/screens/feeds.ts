import { assetsData } from 'sandbox/assets/data';

import { sandbox } from '../visits/client';
import { visit } from '../visits/visit';

const publishHandbook = () => {
  for (const asset of sandbox.data(assetsData).assets) if (asset.id === 12) asset.createdAt = Date.now();
};

visit([
  { menu: 'Community', see: 'You have been enrolled into' },
  { steps: [publishHandbook, 'Menu', 'Community', 'Next page'], see: /^2 of \d+$/ },
  { menu: 'Your first weeks', see: 'Visit Hamburg' },
  { menu: 'Company portal', see: 'Previous page' },
]);
