import { redirect, Refusal } from '../answers';
import { openAsset } from '../assets/data';
import { grantCdnAccess } from '../cdn/access';
import { signedIn } from '../routing';
import { descriptorRoutes } from './descriptors';
import { ledgerRoutes } from './ledger';

export const downloadRoutes = [
  ...descriptorRoutes,
  ...ledgerRoutes,
  signedIn.get('/share/v1/assets/:id/download', (call) => {
    const { file, isDownloadable } = openAsset(call, call.params.id);
    if (!isDownloadable) throw new Refusal(403, 'This asset may not be downloaded');
    const address = new URL(file, call.platform.address);
    for (const [name, value] of Object.entries(grantCdnAccess(call.data))) address.searchParams.set(name, value);
    return redirect(address.href);
  }),
];
