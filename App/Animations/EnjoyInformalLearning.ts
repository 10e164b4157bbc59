/*
 * Composes two figures who pass a sheet between them while two speech bubbles rise above. Layers
 * are listed front to back. A figure comes as separate lists of layers, which lets the sheet lie
 * over both front arms and the arms over the bodies. The bubbles come in one after the other, and
 * all movement ends by frame 80 of 86.
 */
import { backdrop } from './backdrop';
import { figure } from './figures';
import { BRAND_COLOR, animation, brandLayer, draw, easings, ellipse, fill, group, layer, moving, paint, rectangle, still, together, type Layer } from './pieces';

/**
 * Rises 12 units in 30 frames and is fully visible after 22, before it stops. A bubble that starts
 * at 26 stands still from 56 on.
 */
const appear = (start: number, x: number, y: number) => ({
  position: moving([[start, [x, y + 12]], [start + 30, [x, y]]], easings.settle),
  opacity: moving([[start, 0], [start + 22, 100]], easings.settle),
});

/**
 * Sign and bubble share one placement, so they move as one. The tail starts at y 32, inside the
 * rectangle that ends at 36, which leaves no gap between them.
 */
const bubble = (start: number, x: number, y: number, d: string): Layer[] =>
  together(appear(start, x, y), [
    layer('Sign', [paint('#ffffff', d)]),
    brandLayer([group([rectangle(28, 18, 56, 36, 10), fill(BRAND_COLOR)]), paint(BRAND_COLOR, 'M14,32l-6,14l16,-11z')]),
  ]);

/** Two colleagues exchange what they know. */
export const makeEnjoyInformalLearning = () => {
  // The front arm ends at 142 + 34, 128 - 36, which is 176, 92: beside the sheet's first position
  // of 178, 92. Move the figure or its arm and the sheet's keyframes must follow.
  const left = figure({ x: 142, y: 128, hair: 'long', hairColor: '#6b4230', frontArm: [[22, -22], [34, -36]], backArm: [[-20, -22], [-16, -4]], backLeg: [[-6, 24], [-7, 50]], frontLeg: [[7, 24], [8, 50]] });
  // Facing left, the arm reaches to 228 - 38 = 190, where the sheet arrives at frame 50.
  const right = figure({ x: 228, y: 128, facesLeft: true, skin: '#8a5638', frontArm: [[24, -20], [38, -32]], backArm: [[-20, -22], [-16, -4]], backLeg: [[-6, 24], [-7, 50]], frontLeg: [[7, 24], [8, 50]] });
  // Pot and foliage are drawn in the same coordinates. The leaves run down to 46 and the pot, in
  // front of them, begins at 44.46 and covers their ends.
  const plant = { position: still([52.1419, 132.9562]) };
  return animation('Layout/Illustration/onboarding', [300, 204], 86, [
    layer('Pot', [draw('#ffffff', 0.67, 'M6,50.4h25M6.5,56h24'), paint('#e2e2e2', 'M5.65,44.46h26.55l-3.23,20.5h-18.75z')], plant),
    layer('Foliage', [paint('#e3e3e3', 'M17,46c-2,-18 -10,-26 -17,-30c-1,14 5,26 15,30zM18,46c-2,-18 -1,-36 3,-46c7,14 5,32 -1,46zM20,46c3,-14 10,-22 18,-25c-1,13 -7,22 -16,25z')], plant),
    layer(
      'Card',
      [
        draw('#c4c4c4', 0.86, 'M7.29,9.92l1.5,1.15l2.55,-3'),
        draw('#ffffff', 1.43, 'M22.08,11.82h14.33M22.08,6.58h30.6'),
        group([ellipse(9.54, 9.62, 10.63), fill('#ffffff')]),
        group([rectangle(30.38, 9.2, 60.76, 18.4), fill('#e2e2e2')]),
      ],
      { position: still([58.9643, 39.2621]) },
    ),
    ...bubble(4, 158, 18, 'M23,10l14,8l-14,8z'),
    ...bubble(26, 226, 6, 'M28,27c-14,-9 -8,-19 0,-12c8,-7 14,3 0,12z'),
    layer('Sheet', [draw('#c4cad6', 2.4, 'M-8,-8h16M-8,-1h16M-8,6h9'), group([rectangle(0, 0, 26, 32, 4), fill('#ffffff')])], {
      position: moving([[0, [178, 92]], [50, [190, 92]], [80, [185, 92]]], easings.settle),
      rotation: moving([[0, -6], [50, 6], [80, 0]], easings.settle),
    }),
    ...left.frontArm,
    ...left.head,
    ...left.top,
    ...left.hair,
    ...left.bottom,
    ...right.frontArm,
    ...right.head,
    ...right.top,
    ...right.bottom,
    backdrop,
  ]);
};
