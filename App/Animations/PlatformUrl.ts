import { INK, figure } from './figures';
import { BRAND_COLOR, animation, brandLayer, draw, easings, ellipse, fill, group, layer, moving, outline, paint, rectangle, still, stroke, together, trim } from './pieces';

const NECK = [243.9432, 113.1553];
const nod = { anchor: still(NECK), position: still(NECK), rotation: moving([[0, 5], [28.8, -3], [59.4, 5]], easings.settle) };

/** A woman types the address of her platform. */
export const makePlatformUrl = () => {
  const woman = figure({
    x: 244,
    y: 170,
    scale: 1.25,
    facesLeft: true,
    skin: '#bd6665',
    hairColor: '#000000',
    hair: 'long',
    bun: true,
    frontArm: [[24, -20], [42, -40]],
    backArm: [[-20, -22], [-15, -2]],
    backLeg: [[-6, 24], [-7, 50]],
    frontLeg: [[7, 24], [8, 50]],
  });
  const plant = { position: still([312, 206]) };
  return animation('Layout/Illustration/platform-url', [390, 265], 99.2, [
    ...woman.frontArm,
    ...together(nod, woman.head),
    ...woman.top,
    ...together(nod, woman.hair),
    layer('Tick', [draw('#ffffff', 4, 'M-6,0.5l4.5,4.500l8,-9')], { position: still([196, 74]), scale: moving([[66, [0, 0]], [82, [112, 112]], [92, [100, 100]]]) }),
    brandLayer([group([ellipse(0, 0, 30), fill(BRAND_COLOR)])], { position: still([196, 74]), scale: moving([[62, [0, 0]], [78, [112, 112]], [88, [100, 100]]]) }),
    brandLayer([group([...outline('M80,103h84'), stroke(BRAND_COLOR, 6)]), trim(still(0), moving([[8, 4], [58, 100]], easings.even))]),
    layer('Page', [
      draw('#c9d2e0', 4, 'M66,103h0.1'),
      group([rectangle(122, 103, 134, 26, 13), stroke('#c9d2e0', 2), fill('#ffffff')]),
      draw('#e2e6ee', 6, 'M62,138h54M62,152h40M62,166h48'),
    ]),
    brandLayer([paint(BRAND_COLOR, 'M134,172l18,-22l12,13l9,-9l15,18z'), group([ellipse(176, 143, 8), fill(BRAND_COLOR, 45)]), group([rectangle(161, 152, 56, 40, 5), fill(BRAND_COLOR, 18)])]),
    brandLayer([group([ellipse(58, 73, 6), fill(BRAND_COLOR)]), group([ellipse(68, 73, 6), ellipse(78, 73, 6), fill(BRAND_COLOR, 50)]), paint(BRAND_COLOR, 'M44,84v-12c0,-6 4,-10 10,-10h136c6,0 10,4 10,10v12z', 22)]),
    layer('Sheet', [group([rectangle(122, 124, 156, 124, 10), stroke('#dde3ec', 2), fill('#ffffff')])]),
    ...woman.bottom,
    layer('Veins', [draw('#ffffff', 1.6, 'M0,0v-84M0,-6q18,-30 32,-44M0,-4q-14,-22 -30,-34', 60)], plant),
    brandLayer([paint(BRAND_COLOR, 'M0,0c-14,-34 -12,-76 0,-104c14,28 14,70 0,104z')], plant),
    brandLayer([paint(BRAND_COLOR, 'M0,0c4,-34 18,-58 42,-70c4,32 -10,60 -42,70zM0,0c-4,-26 -20,-48 -42,-54c0,28 14,50 42,54z', 55)], plant),
    layer('Pot', [paint('#e2e6ee', 'M292,204h40l-5,35c0,3 -2,4 -5,4h-20c-3,0 -5,-1 -5,-4z')]),
    layer('Floor', [draw(INK, 2, 'M24,243h342', 16)]),
    brandLayer([
      paint(BRAND_COLOR, 'M48,243c-30,-30 -26,-79 2,-105c20,-20 30,-36 50,-66c28,-40 86,-52 128,-38c36,12 54,-6 90,12c48,22 64,92 46,146c-8,26 -16,39 -30,51z', 12),
    ]),
  ]);
};
