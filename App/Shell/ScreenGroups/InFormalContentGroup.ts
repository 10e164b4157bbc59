import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';
import { AssetScreen } from 'App/Screens/PostLogin/Assets/AssetScreen/AssetScreen';
import { AssetCommentScreen } from 'App/Screens/PostLogin/Discussions/AssetCommentScreen/AssetCommentScreen';
import { InformalContentPlayer } from 'App/Screens/PostLogin/Players/InformalContentPlayer/InformalContentPlayer';
import { KestruneScreen } from 'App/Screens/PostLogin/Players/KestruneScreen/KestruneScreen';
import { PdfPlayerScreen } from 'App/Screens/PostLogin/Players/PdfPlayerScreen/PdfPlayerScreen';

import { screenGroup } from './screenGroup';

/** Assets, playlists and their player; there in offline mode too. */
export const InFormalContentGroup = screenGroup({
  [Screen.WEB_VIEW_PLUS]: () => KestruneScreen,
  [Screen.ASSET]: () => AssetScreen,
  [Screen.ASSET_COMMENTS]: () => AssetCommentScreen,
  [Screen.PLAYLIST]: () => NotBuiltYetScreen,
  [Screen.PLAYLIST_EDIT]: () => NotBuiltYetScreen,
  [Screen.PLAYLIST_CHANNELS]: () => NotBuiltYetScreen,
  [Screen.PLAYLIST_ADD_ITEM]: () => NotBuiltYetScreen,
  [Screen.PLAYLIST_CREATE]: () => NotBuiltYetScreen,
  [Screen.INFORMAL_CONTENT_PLAYER]: () => InformalContentPlayer,
  [Screen.PDF_PLAYER_SCREEN]: () => PdfPlayerScreen,
});
