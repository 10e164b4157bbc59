import { configurationData } from 'sandbox/configuration/data';

import { openStory } from '../../scripts/gallery/browseGallery';
import { type ClientOptions, openClient } from './openClient';

/** Opens one story of the gallery, such as "Badge/Status", on a phone-sized page. */
export const openGalleryStory = async (story: string, options?: Omit<ClientOptions, 'prepare'>) => {
  const { page } = await openClient({
    ...options,
    prepare: (sandbox) => {
      sandbox.data(configurationData).remoteConfig.STORYBOOK_ENABLED = true;
    },
  });
  await openStory(page, story);
  return page;
};
