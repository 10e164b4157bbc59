import { figure } from './figures';
import { box, draw, easings, ellipse, fill, group, moving, outline, paint, still, stroke, trim } from './pieces';
import { BRAND_COLOR, at, branded, drawing, hinged, object, scene } from './scene';
import { blade, ground } from './scenery';

const HAIR =
  'M0,11.5C0.5,6.5 5.5,3.2 11,3.4C12.5,3.4 13.8,3.8 15,4.4C15.7,1.8 18,0 20.7555,0C24.05,0 26.73,2.67 26.73,5.97C26.73,8.9 24.6,11.4 21.9,11.85C23.6,14.8 24,18.5 23.2,22.5' +
  'C22.4,27 27.2,31 26,37C25,43 29,47 30.5013,53.5412L10.1393,57.8927C11.5,51 7,47 8,40C8.8,34.5 5.3,31 5.3,25.5C5.3,21 3.3,18 2.9,14.2C2.2,12.9 0.6,12.9 0,11.5z';
const FACE =
  'M2.4,0.4C1.6,2 1.3,3.6 1.4,5.2C1.2,6.4 0.2,7.6 0,8.5C0.2,9 0.9,9 1.1,9.4C0.9,10.6 1.2,11.8 1.5,12.8C1.8,14.6 3.6,15.4 6.5,15.1C9.5,15.5 12,21 14.0156,28.9063L25.8057,24.6179C22,18 20,13 22,9C24,4 20,0 12,0z';
const nod = moving([[0, 5], [28.8, -3], [59.4, 5]], easings.settle);

const body = figure({
  skin: '#bd6665',
  frontArm: [[32, -18], [62, -38]],
  backArm: [[-19, -20], [-13, 0]],
  backLeg: [[-6, 36], [-9, 74]],
  frontLeg: [[6, 36], [8, 74]],
});
const facingLeft = { scale: still([-120, 120]) };

const woman = object('Components/woman', at(125.2453, 44.4709), [
  body.frontArm(84, 97, facingLeft),
  object('head/woman/07', hinged([16.0331, 57.8927], [81.4946, 57.8927], nod), [
    drawing('Hair', at(1.5649, 0), paint('#000000', HAIR)),
    drawing('Fill 58', at(0, 10.6434), paint('#bd6665', FACE)),
  ]),
  body.top(84, 97, facingLeft),
  body.bottom(84, 97, facingLeft),
]);

const plant = object('object/grey/plant/01', at(195.1285, 58.9921), [
  object('Clip 54', at(0, 33.6794), [
    drawing('Veins', at(0, 0), draw('#ffffff', 1.2, 'M68,122Q88,84 112,62M66,122Q48,92 26,74')),
    drawing('Leaves', at(0, 0), blade('#e2e2e2', [68, 123], [121, 50], 24, 6), blade('#e2e2e2', [66, 123], [14, 62], 22, -4)),
  ], [paint('#000000', 'M0,0h121.2682v122.8055h-121.2682z')]),
  object('Clip 59', at(0, 0.8249), [
    drawing('Veins', at(0, 0), draw('#ffffff', 1.2, 'M67,154Q70,80 78,20M67,154Q86,90 108,50')),
    drawing('Leaves', at(0, 0), blade('#e9e9e9', [67, 155], [80, 0], 28, -2), blade('#eeeeee', [67, 155], [114, 34], 26, 8), blade('#eeeeee', [67, 155], [38, 30], 24, -6)),
  ], [paint('#000000', 'M0,0h121.2682v155.66h-121.2682z')]),
  drawing('Pot', at(46, 148), paint('#e2e2e2', 'M0,0h42l-5,35c-0.5,2.5 -2,3.5 -4,3.5h-24c-2,0 -3.5,-1 -4,-3.5z')),
]);

/** An address is typed into the page, and a tick says that it is right. */
const page = object('Page', at(0, 0), [
  drawing('Tick', at(196, 74, { scale: moving([[66, [0, 0]], [82, [112, 112]], [92, [100, 100]]]) }), draw('#ffffff', 4, 'M-6,0.5l4.5,4.5l8,-9')),
  branded(at(196, 74, { scale: moving([[62, [0, 0]], [78, [112, 112]], [88, [100, 100]]]) }), group([ellipse(0, 0, 30), fill(BRAND_COLOR)])),
  branded(at(0, 0), group([...outline('M68,103h84'), stroke(BRAND_COLOR, 6)]), trim(still(0), moving([[8, 4], [58, 100]], easings.even))),
  drawing(
    'Lines',
    at(0, 0),
    group([box(55, 90, 134, 26, 13), stroke('#cecece', 2), fill('#ffffff')]),
    draw('#e2e2e2', 6, 'M62,138h54M62,152h40M62,166h48'),
    paint('#ffffff', 'M140,172l15,-22l12,13l7,-7l11,16z'),
    group([ellipse(178, 143, 8), fill('#ffffff')]),
    group([box(133, 132, 56, 40, 5), fill('#e2e2e2')]),
    group([ellipse(58, 73, 6), ellipse(68, 73, 6), ellipse(78, 73, 6), fill('#ffffff')]),
    paint('#cecece', 'M44,84v-12c0,-6 4,-10 10,-10h136c6,0 10,4 10,10v12z'),
    group([box(44, 62, 156, 124, 10), stroke('#e2e2e2', 2), fill('#ffffff')]),
  ),
]);

/** A woman shows where the address of the platform goes. */
export const PlatformUrlAnimation = () =>
  scene('Layout/Illustration/platform-url', [390, 265], 99.2, [object('Components', at(37.2033, 10.7917), [woman, plant]), page, ground(130)]);
