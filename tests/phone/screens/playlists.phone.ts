import { fireEvent, screen } from '@testing-library/react-native/pure';

import { Screen } from 'App/Navigation/Screens';

import { visit } from '../../visits/visit';

const TITLE = 'Changing the group seal in four minutes';

/** As a screen reader does it. */
const moveDown = async () => {
  const handle = await screen.findByLabelText(TITLE);
  fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
};

visit([
  {
    route: { name: Screen.PLAYLIST_EDIT, params: { playlistId: '201' } },
    // From the second place, and from no other, the third is on offer.
    steps: ['Content', moveDown, TITLE],
    see: '3 of 6',
  },
]);
