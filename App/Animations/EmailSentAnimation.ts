/*
 * Composes a letter that drops into an envelope, with a plant behind it, from nested objects whose
 * parts are placed relative to their parent. Parts are listed front to back, so the letter must
 * stay between the front folds and the back. Movement sits on the letter and on the right leaf;
 * from frame 133.8 of 300 the picture is still.
 */
import { box, easings, fill, group, moving, paint, still } from './pieces';
import { BRAND_COLOR, at, branded, drawing, hinged, object, scene } from './scene';
import { ground } from './scenery';

const BACK = 'M0,0h118.4937v62.28c0,4.08 -3.31,7.39 -7.39,7.39h-103.714c-4.08,0 -7.39,-3.31 -7.39,-7.39z';
const FRONT_LEFT = 'M0,0v62.4c0,4.02 3.25,7.27 7.2636,7.27h103.8415z';
/**
 * Starts 7.3901 to the right in the envelope and is 111.1051 wide, so its right edge falls on that
 * of the back, at 118.495.
 */
const FRONT_RIGHT = 'M0,69.67h103.8415c4.01,0 7.2636,-3.25 7.2636,-7.27v-62.4z';
const FLAP = 'M0,45.14c0,-0.6 0.2,-1.1 0.7,-1.5l54.73,-42.39c2.2,-1.67 5.44,-1.67 7.64,0l54.73,42.39c0.5,0.4 0.7,0.9 0.7,1.5v0.4h-118.5z';

const fadeIn = moving([[0, 0], [48, 100]], easings.settle);
/**
 * The letter sinks 16 units too deep and comes back up. It ends at 26.75, while the pocket begins
 * at 45.14, so its top 18.39 units stay in sight.
 */
const drop = moving([[0, [15.3463, -35.8721]], [37.2, [15.3463, 42.7494]], [61.8, [15.35, 26.75]]], easings.settle);

const letter = object('Paper', { position: drop, opacity: fadeIn }, [
  drawing('Rows', at(12.4049, 18.1288), group([...[0, 10.091, 20.181].map((y) => box(0, y, 63.518, 2.351, 1.1755)), fill('#bdbdbd')])),
  drawing('Paper', at(0, 0), group([box(0, 0, 88.062, 70.622, 2.32), fill('#f5f5f5')])),
]);

/** Drawn with its tip to the upper left and its foot to the lower right. */
const LEAF = 'M86.27,62.66C54,62 24,54 10,34C3,24 1.18,12 1.18,0.21C22,1 50,4 66,19C78,30 84,46 86.27,62.66z';
/**
 * Veins are filled slivers, not strokes: each runs out along one curve and back along another
 * close by.
 */
const VEINS =
  'M65.65,42.16c-24,-9.5 -46,-22 -65.64,-41.96c20,17 43,28.5 66,40.7z' +
  'M24,19.8c0.5,-6 0.2,-11 -1,-16c2.2,5 2.8,11 2.3,17zM41,30c1.5,-8 1.2,-15 -0.5,-22c3,7 3.5,15 2,23zM17,15.5c-4,2 -8,2.5 -13,2.2c5,0.9 10,0.5 14.5,-1.3zM34,26.5c-6,3.5 -13,5 -21,4.8c8,1.2 16,0 22.5,-3.8z';
/**
 * A direction of -1 mirrors the leaf and its tilt. A mirrored part extends to the left of its
 * position, so the right leaf counts its offsets from the other side: 85.8954 - 9.869 = 76.0264
 * for the veins.
 */
const leaf = (name: string, veinsAt: readonly [number, number], leafAt: readonly [number, number], direction: 1 | -1) => {
  const turned = { scale: still([direction * 100, 100]), rotation: still(direction * 7) };
  return [
    drawing(`${name} Veins`, at(...veinsAt, turned), paint('#ffffff', VEINS)),
    drawing(`${name} Fill 46`, at(...leafAt, turned), paint('#e2e2e2', LEAF)),
  ];
};
const sway = moving([[1.2, 0], [45.6, 3], [91.8, -3], [133.8, 0]]);

/** A letter drops into an open envelope; the leaf behind it sways. */
export const EmailSentAnimation = () =>
  scene('Layout/Illustration/email-sent', [300, 204], 300, [
    object('object/color/envelope', at(90.5, 46.1705), [
      branded(at(0.0015, 45.1391), paint(BRAND_COLOR, FRONT_LEFT)),
      drawing('Fill 116', at(7.3901, 45.1397), paint('#ffffff', FRONT_RIGHT, 20)),
      branded(at(7.3901, 45.1397), paint(BRAND_COLOR, FRONT_RIGHT)),
      letter,
      branded(at(0, 0), paint(BRAND_COLOR, FLAP)),
      drawing('Fill 104', at(0.0015, 45.1391, { opacity: still(29.87) }), paint('#000000', BACK)),
      branded(at(0.0015, 45.1391), paint(BRAND_COLOR, BACK)),
    ]),
    object('plant', at(24.04, 69.7808), [
      object('Right', hinged([0, 74.3313], [147.2614, 79.9792], sway), leaf('Right', [76.0264, 11.4428], [85.8954, 0], -1)),
      object('Left', at(18, 5.65), leaf('Left', [9.869, 11.4428], [0, 0], 1)),
    ]),
    ground(),
  ]);
