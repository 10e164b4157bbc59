import { Dimensions } from 'react-native';
import { all, call, type SagaGenerator } from 'typed-redux-saga';

import { Files } from 'App/Platform/Files';
import { Pictures } from 'App/Platform/Pictures';
import { hash } from 'App/Utils/Basics/TextHelpers';

import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { report } from '../core/report';
import type * as Actions from './actions';

type CacheAction = ActionOf<typeof Actions.cacheImages>;

const GROUP_SIZE = 10;
/** How far a page can be enlarged before it blurs. */
const SHARP_ZOOM = 3;

const toShrunkCopy = async (uri: string): Promise<string> => {
  const copyUri = `${Files.cacheFolder}/CachedImages/${await hash(uri)}.jpg`;
  if (await Files.exists(copyUri)) return copyUri;
  const { width, height } = Dimensions.get('window');
  const side = SHARP_ZOOM * Math.max(width, height);
  const shrunk = await Pictures.edit(uri, { fitInto: { width: side, height: side }, quality: 0.5 });
  await Files.move(shrunk.uri, copyUri);
  return copyUri;
};

/** By address. A request that has been replaced leaves its copies to finish, and the next must not write over them. */
const underWay = new Map<string, Promise<string>>();

const shrinkOnce = (uri: string): Promise<string> => {
  const copy = underWay.get(uri) ?? toShrunkCopy(uri).finally(() => underWay.delete(uri));
  underWay.set(uri, copy);
  return copy;
};

/** A stored picture is shown as it is, and so is one that cannot be shrunk. */
function* cacheImage(uri: string, onImageReady: CacheAction['onImageReady']): SagaGenerator<void> {
  const uriResized = uri.startsWith('file://') ? uri : yield* call(() => shrinkOnce(uri).catch(() => uri));
  yield* report(onImageReady, { uri, uriResized });
}

export const cacheImagesSagas = appTask<CacheAction>({
  *run({ payload: { sources }, onImageReady }) {
    for (let start = 0; start < sources.length; start += GROUP_SIZE)
      yield* all(sources.slice(start, start + GROUP_SIZE).map(({ uri }) => call(cacheImage, uri, onImageReady)));
  },
});
