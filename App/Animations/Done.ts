/*
 * Stacks a tick on a disc, and the disc on a wider one whose white veil at 15% makes a paler rim 8
 * units wide. The parts swell about their own middles at slightly different times, while a trim
 * draws the tick from frame 13.206 to 51.408. By frame 67.2 of 77 the badge is back at its first
 * size.
 */
import { BRAND_COLOR, animation, brandLayer, easings, ellipse, fill, group, layer, moving, outline, still, stroke, trim } from './pieces';

const centre = still([85, 85]);
/**
 * At the top the widest disc measures 126 * 1.2 = 151.2, which still fits the picture of 170.
 */
const swell = (start: number, top: number, end: number) =>
  moving([[start, [100, 100]], [top, [120, 120]], [end, [100, 100]]], easings.pulse);

/** A badge that swells once while its tick is drawn. The start of the app waits for its end. */
export const makeDone = () =>
  animation('Done', [170, 170], 77, [
    layer(
      'Tick',
      [
        group([...outline('M-27.165,0L-9.055,18.11L27.165,-18.11'), { ...stroke('#ffffff', 7.683), lc: 1, lj: 1, ml: 4 }]),
        trim(still(0), moving([[13.206, 0], [51.408, 100]], easings.settle)),
      ],
      { position: still([85.165, 85.11]), scale: swell(3.024, 28.596, 67.2) },
    ),
    brandLayer([group([ellipse(0, 0, 110), fill(BRAND_COLOR)])], { position: centre, scale: swell(4.368, 25.74, 64.176) }),
    layer('Ring', [group([ellipse(0, 0, 126), fill('#ffffff', 15)])], { position: centre, scale: swell(0, 25.74, 64.176) }),
    brandLayer([group([ellipse(0, 0, 126), fill(BRAND_COLOR)])], { position: centre, scale: swell(0, 25.74, 64.176) }),
  ]);
