import { backdrop } from './backdrop';
import { figure } from './figures';
import { BRAND_COLOR, animation, brandLayer, draw, easings, group, layer, moving, paint, rectangle, fill, still, together } from './pieces';

const lean = (x: number, y: number) => ({ anchor: still([x, y]), position: still([x, y]), rotation: moving([[16.8, 0], [42, -6], [66.6, 0]], easings.settle) });

/** A woman cheers, and the plant beside her with her. */
export const makeWellDone = () => {
  const woman = figure({
    x: 137,
    y: 118,
    bun: true,
    hairColor: '#6b4230',
    frontArm: [[32, -44], [26, -76]],
    backArm: [[-32, -44], [-26, -76]],
    backLeg: [[-10, 24], [-14, 50]],
    frontLeg: [[10, 24], [14, 50]],
  });
  const upperBody = lean(136.8238, 90.163);
  return animation('Layout/Illustration/well-done', [300, 204], 149.6, [
    ...together(upperBody, woman.frontArm),
    ...together(lean(141.315, 69.8447), woman.head),
    ...together(upperBody, woman.top),
    ...woman.bottom,
    layer('Pot', [draw('#ffffff', 1.34, 'M39,186.5h21'), paint('#eeeeee', 'M38.6,183h21.4l-2.4,19h-16.6z')]),
    layer('Plant', [
      paint('#eeeeee', 'M49,184c-2,-30 -6,-58 4,-85c10,28 4,56 -2,85zM48,184c-4,-22 -12,-36 -20,-44c0,20 8,36 18,44zM51,184c4,-26 14,-44 30,-52c-2,24 -14,42 -28,52z'),
    ]),
    brandLayer([paint(BRAND_COLOR, 'M0,0c-4,-32 -22,-48 -34,-52c-2,24 10,44 32,52zM0,0c2,-34 8,-66 20,-82c8,30 -2,60 -18,82zM2,0c8,-20 22,-32 36,-34c-2,18 -16,32 -34,34z', 60)], {
      position: still([247.4853, 182.2383]),
      rotation: moving([[16.2, 0], [44.4, 6], [93.6, 0]], easings.settle),
    }),
    layer('Pot', [paint('#eeeeee', 'M234,178h27l-3,24h-21z')]),
    brandLayer(
      [
        [196, 40, 20], [176, 66, -35], [92, 52, 40], [74, 84, -15], [216, 74, 60], [108, 26, 10], [172, 24, -60], [60, 56, 75],
      ].map(([x = 0, y = 0, turn = 0], index) => group([rectangle(0, 0, 10, 4, 2), fill(BRAND_COLOR, index % 2 ? 100 : 50)], { position: still([x, y]), rotation: still(turn) })),
      { position: moving([[10, [0, -14]], [60, [0, 0]]], easings.settle), opacity: moving([[10, 0], [40, 100]], easings.settle) },
    ),
    layer('Ground', [paint('#000000', 'M70,150c-22,-30 6,-100 40,-110c30,-8 60,12 96,18c46,8 62,44 44,72c-22,36 -60,60 -108,56c-36,-3 -58,-16 -72,-36z', 3)]),
    backdrop,
  ]);
};
