import { Screen } from 'App/Navigation/Screens';
import { AssetScreen } from 'App/Screens/PostLogin/Assets/AssetScreen/AssetScreen';
import { AssetCommentScreen } from 'App/Screens/PostLogin/Discussions/AssetCommentScreen/AssetCommentScreen';
import { InformalContentPlayer } from 'App/Screens/PostLogin/Players/InformalContentPlayer/InformalContentPlayer';
import { KestruneScreen } from 'App/Screens/PostLogin/Players/KestruneScreen/KestruneScreen';
import { PdfPlayerScreen } from 'App/Screens/PostLogin/Players/PdfPlayerScreen/PdfPlayerScreen';
import { PlaylistAddItemScreen } from 'App/Screens/PostLogin/Playlists/PlaylistAddItemScreen/PlaylistAddItemScreen';
import { PlaylistChannelSelectScreen } from 'App/Screens/PostLogin/Playlists/PlaylistChannelSelectScreen/PlaylistChannelSelectScreen';
import { PlaylistCreateScreen } from 'App/Screens/PostLogin/Playlists/PlaylistCreateScreen/PlaylistCreateScreen';
import { PlaylistEditScreen } from 'App/Screens/PostLogin/Playlists/PlaylistEditScreen/PlaylistEditScreen';
import { PlaylistScreen } from 'App/Screens/PostLogin/Playlists/PlaylistScreen/PlaylistScreen';

import { screenGroup } from './screenGroup';

/** Assets, playlists and their player; there in offline mode too. */
export const InFormalContentGroup = screenGroup({
  [Screen.WEB_VIEW_PLUS]: () => KestruneScreen,
  [Screen.ASSET]: () => AssetScreen,
  [Screen.ASSET_COMMENTS]: () => AssetCommentScreen,
  [Screen.PLAYLIST]: () => PlaylistScreen,
  [Screen.PLAYLIST_EDIT]: () => PlaylistEditScreen,
  [Screen.PLAYLIST_CHANNELS]: () => PlaylistChannelSelectScreen,
  [Screen.PLAYLIST_ADD_ITEM]: () => PlaylistAddItemScreen,
  [Screen.PLAYLIST_CREATE]: () => PlaylistCreateScreen,
  [Screen.INFORMAL_CONTENT_PLAYER]: () => InformalContentPlayer,
  [Screen.PDF_PLAYER_SCREEN]: () => PdfPlayerScreen,
});
