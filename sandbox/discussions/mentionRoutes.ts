import type { RawMentionableUser } from 'App/Mappers/Questions/answer';

import { accountData, getUuid, type Person } from '../account/data';
import { maySee, openAsset } from '../assets/data';
import { getPage } from '../queries';
import { signedIn } from '../routing';

const toUser = (person: Person): RawMentionableUser => ({
  id: person.id,
  uuid: getUuid(person),
  firstname: person.firstName,
  lastname: person.lastName,
  userid: person.username,
});

export const mentionRoutes = [
  signedIn.get('/share/v1/user/mentions', (call) => {
    const { query } = call;
    const asset = query.has('asset_id') && openAsset(call, query.get('asset_id') ?? '');
    const search = query.get('search')?.toLowerCase() ?? '';
    const found = call
      .data(accountData)
      .people.filter((person) => person !== call.person && (!asset || maySee(person, asset)))
      .filter(({ firstName, lastName }) => `${firstName} ${lastName}`.toLowerCase().includes(search));
    return { data: getPage(found.map(toUser), query) };
  }),
];
