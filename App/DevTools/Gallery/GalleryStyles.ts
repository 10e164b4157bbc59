import { StyleSheet } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

/** Where stories stand. The ground is the one of the client's screens, so that a brand's texts can be read on it. */
export const getGalleryStyles = themedStyles(() => ({
  centered: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.md,
    paddingHorizontal: Spacing.md,
    paddingBottom: 64,
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
  stretched: {
    flexGrow: 1,
    alignItems: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: Spacing.md,
    paddingBottom: 128,
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
  dark: { backgroundColor: ColorsHelper.get('color_layout_contrast') },
  /** On a sheet of states a story is as high as what it shows and begins where its name does. */
  onSheet: { alignItems: 'flex-start', paddingBottom: 0 },
  stretchedOnSheet: { paddingBottom: 0 },
  edgeToEdge: { alignSelf: 'center' },
  center: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
}));

export const GalleryStyles = StyleSheet.create({
  imageDimensions: { width: 512, maxWidth: '100%', aspectRatio: 1 },
  /** Of the demo pictures' shape. */
  picture: { aspectRatio: 4 / 3 },
  verticalMargin: { marginVertical: 8 },
  inputSelectScrollview: { paddingHorizontal: Spacing.md },
  card: { flexDirection: 'row' },
  toolbars: { gap: 16 },
  iconWrapper: { margin: 32 },
  flexRowDirection: { flexDirection: 'row', alignItems: 'center' },
  width16: { width: 16 },
  height16: { height: 16 },
  pushDialogBodyTextContainer: { padding: Spacing.md },
});
