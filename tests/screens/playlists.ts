import { Screen } from 'App/Navigation/Screens';

import { see, type } from '../visits/client';
import { visit } from '../visits/visit';

const content = { contentId: '1', contentType: 'asset' };

visit([
  { link: 'mivora://playlist/201', steps: ['Content'], see: '6 items', on: Screen.PLAYLIST },
  {
    route: { name: Screen.PLAYLIST_EDIT, params: { playlistId: '201' } },
    steps: [
      'Under Maintenance',
      { on: Screen.PLAYLIST_EDIT },
      'Content',
      'Channels',
      { send: 'Save', to: 'PUT /share/v1/playlists/:id' },
    ],
    see: /edited successfully/,
    on: Screen.PAGE_SCREEN,
  },
  {
    route: { name: Screen.PLAYLIST_ADD_ITEM, params: content },
    steps: [
      'Difficult calls',
      { on: Screen.PLAYLIST_ADD_ITEM },
      { send: 'Add', to: 'PUT /share/v1/assets/:id/playlists', goesAgain: true },
    ],
    see: /added to the playlist successfully/,
    on: Screen.PAGE_SCREEN,
  },
  {
    route: { name: Screen.PLAYLIST_CREATE, params: content },
    steps: [
      () => type(/^Title/, 'Espresso'),
      () => type(/^Description/, 'The basics'),
      { on: Screen.PLAYLIST_CREATE },
      'Next',
      'Coffee craft',
      { on: Screen.PLAYLIST_CHANNELS },
      { send: 'Create', to: 'POST /share/v1/playlists' },
    ],
    see: 'The basics',
    on: Screen.PLAYLIST,
  },
  {
    route: { name: Screen.PLAYLIST_EDIT, params: { playlistId: '201' } },
    steps: [
      { send: ['Delete', () => see(/^If you delete the selected/), 'Delete'], to: 'DELETE /share/v1/playlists/:id' },
    ],
    see: /deleted successfully/,
    on: Screen.PAGE_SCREEN,
  },
]);
