import { fireEvent, screen } from '@testing-library/react-native/pure';

import { Screen } from 'App/Navigation/Screens';

import { type } from '../client';
import { visit } from '../visit';

const content = { contentId: '1', contentType: 'asset' };
const TITLE = 'Changing the group seal in four minutes';

/** As a screen reader does it. */
const moveDown = async () => {
  const handle = await screen.findByLabelText(TITLE);
  fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
};

visit([
  { link: 'mivora://playlist/201', steps: ['Content'], see: '6 items' },
  {
    route: { name: Screen.PLAYLIST_EDIT, params: { playlistId: '201' } },
    // From the second place, and from no other, the third is on offer.
    steps: ['Under Maintenance', 'Content', moveDown, TITLE, '3 of 6', 'Channels', 'Save'],
    see: /edited successfully/,
  },
  {
    route: { name: Screen.PLAYLIST_ADD_ITEM, params: content },
    steps: ['Difficult calls', 'Add'],
    see: /added to the playlist successfully/,
  },
  {
    route: { name: Screen.PLAYLIST_CREATE, params: content },
    steps: [
      () => type(/^Title/, 'Espresso'),
      () => type(/^Description/, 'The basics'),
      'Next',
      'Coffee craft',
      'Create',
    ],
    see: 'The basics',
  },
]);
