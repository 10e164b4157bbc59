/*
 * Composes a letter that falls into an envelope between two swaying leaves, as layers listed front
 * to back. The paper stands between the front folds of the envelope and its back, which makes it
 * seem to slide inside. After frame 140 of 300 everything rests.
 */
import { backdrop } from './backdrop';
import { BRAND_COLOR, animation, brandLayer, draw, easings, layer, moving, paint, still } from './pieces';

const envelope = { position: still([90.5, 46.17]) };
/**
 * Lies 45.14 below the envelope's own position, the height at which the flap has its base, so that
 * flap and pocket meet: 46.17 + 45.14 = 91.31.
 */
const pocket = { position: still([90.5, 91.31]) };
/**
 * The leaf's path starts at 0,0, its foot, so it turns about the point where it is rooted.
 */
const leaf = (rotation: number) => ({ position: still([171.3, 149.76]), rotation: moving([[1.2, 0], [45.6, rotation], [91.8, -rotation], [133.8, 0]]) });
const BACK = 'M0,0h118.494v62.28c0,4 -3.3,7.39 -7.39,7.39h-103.714c-4,0 -7.39,-3.3 -7.39,-7.39z';
/**
 * The slanting edge comes from closing the path, from the upper right corner back to the lower
 * left. Used twice: in the brand colour and, in front of that, as a white veil that lightens this
 * fold.
 */
const RIGHT = 'M7.39,69.67h103.842c4,0 7.264,-3.26 7.264,-7.27v-62.4z';

/** A letter drops into an open envelope; the leaf behind it sways. */
export const makeEmailSent = () =>
  animation('Layout/Illustration/email-sent', [300, 204], 300, [
    brandLayer([paint(BRAND_COLOR, 'M0,0v62.4c0,4 3.26,7.27 7.264,7.27h103.841z')], pocket),
    layer('Light', [paint('#ffffff', RIGHT, 20)], pocket),
    brandLayer([paint(BRAND_COLOR, RIGHT)], pocket),
    layer(
      'Paper',
      [
        draw('#bdbdbd', 2.35, 'M13.6,19.3h61.2M13.6,29.4h61.2M13.6,39.5h61.2'),
        paint('#f5f5f5', 'M2.3,0h83.5c1.3,0 2.3,1 2.3,2.3v66c0,1.3 -1,2.3 -2.3,2.3h-83.5c-1.3,0 -2.3,-1 -2.3,-2.3v-66c0,-1.3 1,-2.3 2.3,-2.3z'),
      ],
      {
        position: moving([[0, [105.85, 10.3]], [37.2, [105.85, 88.92]], [61.8, [105.85, 72.92]]], easings.settle),
        opacity: moving([[0, 0], [48, 100]], easings.settle),
      },
    ),
    layer('Shade', [paint('#000000', BACK, 29.87)], pocket),
    brandLayer([paint(BRAND_COLOR, BACK)], pocket),
    brandLayer([paint(BRAND_COLOR, 'M0,45.14l55.43,-43.89c2.2,-1.7 5.4,-1.7 7.64,0l55.42,43.89z')], envelope),
    layer('Leaf', [draw('#ffffff', 1.6, 'M0,0q26,-20 66,-42M22,-15q4,-12 2,-20M40,-27q6,-9 5,-17M30,-21q12,2 20,0'), paint('#e2e2e2', 'M0,0c4,-34 36,-62 84,-62c-2,40 -40,64 -84,62z')], leaf(3)),
    brandLayer([draw('#ffffff', 1.6, 'M0,0q-30,-16 -68,-26M-24,-12q-2,-10 2,-18M-42,-19q-4,-8 -1,-15'), paint(BRAND_COLOR, 'M0,0c-8,-30 -38,-50 -86,-46c8,34 44,54 86,46z', 45)], {
      position: still([128, 149.76]),
      rotation: moving([[8, 0], [52, -3], [98, 3], [140, 0]]),
    }),
    backdrop,
  ]);
