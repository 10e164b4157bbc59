import { figure, limb, shoe, type Limb } from './figures';
import { box, draw, easings, ellipse, fill, group, moving, paint, still } from './pieces';
import { BRAND_COLOR, at, branded, drawing, object, scene } from './scene';
import { ground } from './scenery';

const LENGTH = 129.2;
/** Clouds stand this far apart, so that a pass ends in the picture in which it began. */
const CLOUD_DISTANCE = 64;

const cloud = (x: number, y: number, size: number) =>
  [ellipse(-9, 2, 14), ellipse(2, -3, 20), ellipse(12, 2, 14), box(-12.5, 1, 28, 8, 4)].map((shape) => group([shape, fill('#ffffff')], { position: still([x, y]), scale: still([size, size]) }));

const pane = box(5.3611, 6.8429, 38.073, 56.1741, 10.424);

/** The clouds show only through the window. */
const clouds = object(
  'CLOUDS',
  at(120.7213, 43.558),
  [
    drawing(
      'Clouds',
      { position: moving([[0, [0, 0]], [LENGTH, [-CLOUD_DISTANCE, 0]]], easings.even) },
      ...[0, 1, 2].flatMap((round) => cloud(16 + round * CLOUD_DISTANCE, 24, 80).concat(cloud(48 + round * CLOUD_DISTANCE, 49, 110))),
    ),
    branded(at(0, 0), group([pane, fill(BRAND_COLOR, 45)])),
  ],
  [group([pane, fill('#fafafa')])],
);

const LOWER_LEG = 'M12.5686,23.6587L40.1655,51.9796L45.0247,44.223L17.9497,0H0z';
const THIGH = 'M-22,-9c0,-5 3,-9 8,-9h8c12,0 21,8 24,18l1,3h-17l-1,-1h-15c-5,0 -8,-4 -8,-8z';
const nearFoot: Limb = [[0, 0], [43, 45], -50];
const farLeg: Limb = [[26, -8], [20, 45]];

/** Drawn looking to the right, and mirrored. */
const legs = object('body/bottom/02', at(103.9943, 123.4179, { rotation: still(180), scale: still([100, -100]) }), [
  object('Group', at(22.1385, 17.8967), [
    drawing('Shoe shade', at(0, 0, { opacity: still(35) }), shoe('#000000', nearFoot)),
    branded(at(0, 0), paint(BRAND_COLOR, LOWER_LEG), paint(BRAND_COLOR, THIGH), shoe(BRAND_COLOR, nearFoot)),
    drawing('Leg shade', at(0, 0, { opacity: still(22) }), limb('#000000', [-12, -8], farLeg, 18, 11), shoe('#000000', farLeg)),
    branded(at(0, 0), limb(BRAND_COLOR, [-12, -8], farLeg, 18, 11), shoe(BRAND_COLOR, farLeg)),
  ]),
]);

const traveller = figure({ inkedJumper: true, frontArm: [[12, -14], [30, -26]], backArm: [[8, -14], [28, -20]], backLeg: [[0, 1], [0, 2]], frontLeg: [[0, 1], [0, 2]] });
const facingLeft = { scale: still([-115, 115]) };
const nod = { rotation: moving([[0, 0], [40, 3], [90, 3], [LENGTH, 0]]) };

/** Learning on a flight, while clouds pass by the window. */
export const PlaneModeAnimation = () =>
  scene('Layout/Illustration/plane-mode', [300, 204], LENGTH, [
    object('Group', at(53, 8.7581), [
      object('NOVO', at(0.4659, 0), [
        legs,
        traveller.frontArm(91.5, 130, facingLeft),
        drawing('Tablet', at(57, 98, { rotation: still(-16) }), group([box(-2.5, -17, 5, 34, 2.5), fill('#bdbdbd')])),
        traveller.head(91.5, 130, { ...facingLeft, ...nod }),
        traveller.top(91.5, 130, facingLeft),
        drawing('Seat', at(0, 0), paint('#e2e2e2', 'M103,60c0,-6 4,-10 9,-10c5,0 9,4 9,9v92c0,6 -4,10 -10,10h-40c-5,0 -9,-4 -9,-9c0,-5 4,-9 9,-9h32z'), draw('#e2e2e2', 6, 'M80,160v32M108,160v32')),
        clouds,
        drawing('Frame', at(120.7213, 43.558), group([box(-1.6, -0.1, 52, 70, 17), fill('#ffffff')])),
      ]),
    ]),
    ground(),
  ]);
