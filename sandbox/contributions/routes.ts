import type { RawAssetInConverting, RawContributedAsset, RawSuggestedUser } from 'App/Mappers/Contribute/answer';

import { accountData, getAvatar } from '../account/data';
import { escapeText, Refusal } from '../answers';
import { Kind, type NewAsset } from '../assets/asset';
import { addAsset, assetsData, isConverting, openAsset } from '../assets/data';
import { withEntities } from '../assets/wire';
import { defineData } from '../data';
import { withoutScheme } from '../media/library';
import { signedIn, type SignedInCall } from '../routing';
import { findUpload, getUploadAddress } from '../uploads/data';

export const contributionsData = defineData(() => ({ conversionMs: 8000 }));

const MAX_SUGGESTIONS = 5;

interface Body {
  url?: string;
  title?: string;
  description?: string;
  thumbnail_url?: string;
  original_filename?: string;
}

const videoServices = [
  [/youtube\.com$|youtu\.be$/, Kind.youtube],
  [/vimeo\.com$/, Kind.vimeo],
  [/wistia\.com$|wi\.st$/, Kind.wistia],
] as const;

/** A new asset is its owner's alone until an update shares it. */
const create = ({ body, data, person }: SignedInCall<Body>, fields: Omit<NewAsset, 'title' | 'ownerId'>) => {
  const { title, description, url } = body;
  if (!title || !description) throw new Refusal(400, 'An asset needs a title and a description');
  const { id } = addAsset(data, {
    ...fields,
    title,
    description: escapeText(description),
    ownerId: person.id,
    isPrivate: true,
    readyAt: Date.now() + data(contributionsData).conversionMs,
  });
  const item: RawContributedAsset = {
    id,
    url,
    title: withEntities(title),
    description: withEntities(description),
    is_private: true,
    conversion_status: 'converting',
  };
  return { data: { item } };
};

const createLink = (call: SignedInCall<Body>, getKind: (host: string) => number) => {
  const { url = '', thumbnail_url } = call.body;
  if (!URL.canParse(url)) throw new Refusal(400, 'Link is not a valid url!');
  const kind = getKind(new URL(url).hostname);
  return create(call, { kind, file: url, thumbnail: thumbnail_url || undefined, isDownloadable: false });
};

const createFile = (call: SignedInCall<Body>, kind: number, subfolder: string) => {
  const { url = '', original_filename } = call.body;
  const file = findUpload(call.data, 'app5813', url);
  if (file?.subfolder !== subfolder) throw new Refusal(400, `No such file has been uploaded to "${subfolder}"`);
  return create(call, {
    kind,
    file: getUploadAddress(call.platform, file),
    fileName: original_filename?.split('/').at(-1) ?? file.name,
    thumbnail: kind === Kind.picture ? url : undefined,
  });
};

const toAssetType = (kind: number) => (kind === Kind.picture ? 'image' : kind === Kind.link ? 'link' : 'video');

export const contributionRoutes = [
  signedIn.post<Body>('/share/v1/link', (call) => createLink(call, () => Kind.link)),
  signedIn.post<Body>('/share/v1/videolink', (call) =>
    createLink(call, (host) => videoServices.find(([pattern]) => pattern.test(host))?.[1] ?? Kind.link),
  ),
  signedIn.post<Body>('/share/v1/image', (call) => createFile(call, Kind.picture, 'images')),
  signedIn.post<Body>('/share/v1/video', (call) => createFile(call, Kind.video, 'video')),

  signedIn.get('/share/v1/assets/uploads', ({ data, person }) => {
    const items = data(assetsData)
      .assets.filter((asset) => asset.ownerId === person.id && isConverting(asset))
      .map(({ id, title, thumbnail, kind }): RawAssetInConverting => ({
        id,
        title: withEntities(title),
        thumbnail_url: thumbnail,
        asset_type: toAssetType(kind),
      }));
    return { data: { items } };
  }),

  signedIn.get('/share/v1/assets/:id/invitations/suggestions', (call) => {
    const { ownerId } = openAsset(call, call.params.id);
    const search = call.query.get('search')?.toLowerCase();
    const others = call.data(accountData).people.filter(({ id }) => id !== ownerId);
    const found = search
      ? others.filter(({ firstName, lastName, username }) =>
          `${firstName} ${lastName} ${username}`.toLowerCase().includes(search),
        )
      : others.slice(0, MAX_SUGGESTIONS);
    const items = found.map((person): RawSuggestedUser => ({
      id: person.id,
      firstname: person.firstName,
      lastname: person.lastName,
      avatar: withoutScheme(getAvatar(person, call.platform)),
      email: person.email,
      username: person.username,
    }));
    return { data: { items } };
  }),
];
