import { figure } from './figures';
import { box, draw, easings, fill, group, moving, paint, still } from './pieces';
import { BRAND_COLOR, GROUND_LAYER, at, branded, drawing, hinged, object, scene } from './scene';
import { blade } from './scenery';

const lean = moving([[16.8, 0], [42, -6], [66.6, 0]], easings.settle);
const sway = moving([[16.2, 0], [44.4, 6], [93.6, 0]], easings.settle);

const BLOB =
  'M0,44C-1,16 14,0 40,0C72,0 112,14 150,29C178,40 193.01,55 193.01,75C193.01,98 178,112 161,124C145,136 133,149.01 111,149.01C88,149.01 75,136 55,118C29,95 1,76 0,44z';

const leftPlant = object('object/grey/plant/03', at(0, 99), [
  drawing('Fill 120', at(9.6576, 86.8064), paint('#ffffff', 'M0,0.5q14,-0.7 28.19,-0.5v0.9q-14,-0.3 -28.19,0.44z')),
  drawing(
    'Plant',
    at(0, 0),
    paint('#eeeeee', 'M10.5,83.99h21.38l-2.39,19.12h-16.6z'),
    draw('#eeeeee', 1.2, 'M20,85Q17,62 8,50M21,85Q20,50 25,30M22,85Q26,62 42,48M21,85Q18,74 10,74M22,85Q27,74 38,76'),
    blade('#eeeeee', [14, 62], [0, 24], 7, -2),
    blade('#eeeeee', [21, 56], [28, 0], 8, -3),
    blade('#eeeeee', [28, 64], [52.85, 24], 8, 3),
    blade('#eeeeee', [18, 78], [1, 62], 5, -3),
    blade('#eeeeee', [24, 78], [48, 62], 5, 3),
  ),
]);

const rightPlant = object('object/grey/plant/05', hinged([25.8585, 100.7582], [219.4033, 182.2383], sway), [
  drawing('Veins', at(0, 0), draw('#ffffff', 0.8, 'M26,100Q25,50 30,10M26,98Q18,66 6,44M27,98Q34,70 46,52')),
  drawing('Leaves', at(0, 0), blade('#e2e2e2', [26, 101], [31, 0], 13, -2), blade('#e2e2e2', [25, 101], [2, 34], 12, -5), blade('#e2e2e2', [27, 101], [50, 42], 12, 5)),
]);

const confetti = ([[196, 40, 20], [176, 66, -35], [76, 52, 40], [70, 84, -15], [216, 70, 60], [116, 20, 10], [206, 21, -60], [54, 30, 75]] as const).map(([x, y, turn], index) =>
  group([box(-5, -2, 10, 4, 2), fill(BRAND_COLOR, index % 2 ? 100 : 50)], { position: still([x, y]), rotation: still(turn) }),
);

const woman = figure({
  hair: 'bun',
  hairColor: '#6b4230',
  frontArm: [[30, -50], [32, -84]],
  backArm: [[-34, -48], [-36, -82]],
  backLeg: [[-5, 46], [0, 92]],
  frontLeg: [[42, 22], [24, 58], 35],
});

/** A woman cheers, and the plant beside her with her. */
export const WellDoneAnimation = () =>
  scene('Layout/Illustration/well-done', [300, 204], 149.6, [
    object('Group', at(28.082, 0), [
      leftPlant,
      object('Group 3', at(62.0147, 0), [
        object('body/woman/top/05', hinged([46.7271, 90.163], [46.7271, 90.163], lean), [woman.frontArm(49, 94), woman.top(49, 94)]),
        object('head/woman/05', hinged([24.4969, 56.0549], [51.2183, 69.8447], lean), [woman.head(23, 80)]),
        object('body/woman/botton/04', at(43.1681, 76.4839), [woman.bottom(6, 17.5)]),
      ]),
      rightPlant,
      drawing('Pot', at(206.4, 178), paint('#eeeeee', 'M0,0h26l-3,24h-20z')),
      branded({ position: moving([[10, [-28, -14]], [60, [-28, 0]]], easings.settle), opacity: moving([[10, 0], [40, 100]], easings.settle) }, ...confetti),
      object('background/06', at(35.877, 37.5228), [drawing('background/06', at(0, 0), paint('#000000', BLOB, 3)), drawing(GROUND_LAYER, at(0, 0), paint(BRAND_COLOR, BLOB, 8))]),
    ]),
  ]);
