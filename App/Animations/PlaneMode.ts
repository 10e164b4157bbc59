import { backdrop } from './backdrop';
import { INK, figure } from './figures';
import { BRAND_COLOR, animation, brandLayer, draw, easings, ellipse, fill, group, layer, moving, paint, rectangle, still, together } from './pieces';

const LENGTH = 129.2;
/** Clouds stand this far apart, so that a pass ends in the picture in which it began. */
const CLOUD_DISTANCE = 64;

const cloud = (x: number, y: number, size: number): object =>
  group([ellipse(-9, 2, 14), ellipse(2, -3, 20), ellipse(12, 2, 14), rectangle(1.5, 5, 28, 8, 4), fill('#ffffff')], { position: still([x, y]), scale: still([size, size]) });

const cabinWindow = group([rectangle(198.585, 87.246, 38.073, 56.174, 10.424), fill('#fafafa')]);

/** Learning on a flight, while clouds pass by the window. */
export const makePlaneMode = () => {
  const traveller = figure({
    x: 112,
    y: 138,
    frontArm: [[14, -8], [32, -24]],
    backArm: [[8, -14], [30, -16]],
    backLeg: [[40, -8], [42, 34]],
    frontLeg: [[50, -2], [54, 34]],
  });
  const nod = { anchor: still([112, 92]), position: still([112, 92]), rotation: moving([[0, 0], [40, 5], [90, 5], [LENGTH, 0]]) };
  return animation('Layout/Illustration/plane-mode', [300, 204], LENGTH, [
    layer('Tablet', [group([rectangle(0, 0, 5, 30, 2.5), fill(INK)])], { position: still([148, 108]), rotation: still(16) }),
    ...traveller.frontArm,
    ...together(nod, [
      layer('Headphones', [group([rectangle(110, 78, 7, 12, 3.5), fill(INK)]), draw(INK, 3, 'M109.5,74l1.2,-12.5')]),
      ...traveller.head,
    ]),
    ...traveller.top,
    ...traveller.bottom,
    brandLayer([paint(BRAND_COLOR, 'M74,78c0,-8 5,-13 12,-13c7,0 12,5 13,12l7,64h46c5,0 9,4 9,9c0,5 -4,9 -9,9h-58c-7,0 -12,-5 -13,-12z', 60), draw(BRAND_COLOR, 7, 'M104,163v19M144,163v19', 60)]),
    {
      name: 'Clouds',
      shapes: [0, 1, 2].flatMap((round) => [cloud(190 + round * CLOUD_DISTANCE, 76, 80), cloud(222 + round * CLOUD_DISTANCE, 101, 110)]),
      placement: { position: moving([[0, [0, 0]], [LENGTH, [-CLOUD_DISTANCE, 0]]], easings.even) },
      window: [cabinWindow],
    },
    brandLayer([group([rectangle(198.585, 87.246, 38.073, 56.174, 10.424), fill(BRAND_COLOR, 45)])]),
    layer('Frame', [group([rectangle(198.585, 87.246, 52, 70, 17), fill('#ffffff')])]),
    backdrop,
  ]);
};
