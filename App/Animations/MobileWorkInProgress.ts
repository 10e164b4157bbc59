/*
 * Composes a phone with a turning gear behind two traffic cones and a barrier. Layers are listed
 * front to back, which puts the barrier between the two cones and the phone behind all three. The
 * cones drop in one after the other and the gear stops at frame 110 of 119.
 */
import { backdrop } from './backdrop';
import { INK } from './figures';
import { BRAND_COLOR, animation, brandLayer, easings, ellipse, fill, group, layer, moving, paint, rectangle, still, stroke, together, type Layer } from './pieces';

/**
 * Size is a percentage. The shade has its 29.87% in its fill because the placement's opacity is
 * shared by all three layers and taken up by the fade.
 */
const cone = (x: number, y: number, size: number, start: number): Layer[] =>
  together(
    {
      position: moving([[start, [x, y - 26]], [start + 26, [x, y]]], easings.settle),
      opacity: moving([[start, 0], [start + 14, 100]]),
      scale: still([size, size]),
    },
    [
      layer('Shade', [paint('#000000', 'M6.96,22l-6.96,3.2l22.5,3.9l10.1,-5.600l-4.62,-1.500q-10.5,3.4 -21.02,0z', 29.87)]),
      layer('Bands', [paint('#ffffff', 'M11.9,10l-1.25,3.100q6.7,2 13.35,0l-1.35,-3.100q-5.4,1.6 -10.75,0zM9.1,16.800l-1.65,4q10,2.6 20,0l-1.78,-4q-8.3,2.2 -16.57,0z')]),
      brandLayer([paint(BRAND_COLOR, 'M16.07,0.400q1.07,-0.8 2.14,0l9.77,21.600l4.62,1.500l-10.1,5.600l-22.5,-3.900l6.96,-3.200z')]),
    ],
  );

/**
 * Planks come first, then dark patches, then posts. The patches start just behind a plank's lower
 * edge, 33.4 against 33.5, so they look like its shadow on the posts.
 */
const barrier = layer(
  'Barrier',
  [
    paint('#cecece', 'M1.2,26.300h57.110v7.200h-57.110zM0,4.130h59.520v11.640h-59.520z'),
    paint('#bdbdbd', 'M47.5,33.400h6l0.6,3.900h-6zM45,15.700h6l0.5,3h-6zM5.9,33.400h6l-0.6,3.900h-6zM8.5,15.700h6l-0.5,3h-6z'),
    paint('#cecece', 'M42.5,0h6l6.4,42.500h-6zM11.1,0.200h6l-6.5,42.200h-6z'),
  ],
  { position: still([146.6443, 134.0363]) },
);

/**
 * Reaches from 11 to 19 units off the centre; the disc has a radius of 13.5, so 5.5 stand out. The
 * whole turn of 270 degrees is six steps of 45, which leaves the gear looking as it began.
 */
const tooth = (turn: number): object => group([rectangle(0, -15, 7, 8, 2), fill(BRAND_COLOR)], { rotation: still(turn) });

/** A phone stands behind a small building site; its gear turns and comes to rest. */
export const makeMobileWorkInProgress = () =>
  animation('Layout/Illustration/mobile-work-in-progress', [300, 204], 119, [
    ...cone(186.2774, 147.9146, 141.16, 14),
    barrier,
    ...cone(59.0565, 145.7976, 100, 6),
    layer('Hub', [group([ellipse(0, 0, 11), fill('#ffffff')])], { position: still([136, 76]) }),
    brandLayer([group([ellipse(0, 0, 27), fill(BRAND_COLOR)]), ...[0, 45, 90, 135, 180, 225, 270, 315].map(tooth)], {
      position: still([136, 76]),
      rotation: moving([[0, 0], [110, 270]], easings.settle),
    }),
    layer('Bar', [group([rectangle(136, 112, 44, 6, 3), fill('#e2e6ee')])]),
    layer('Phone', [group([rectangle(136, 32, 18, 4, 2), fill(INK)]), group([rectangle(136, 100, 68, 144, 10), stroke(INK, 5), fill('#ffffff')])]),
    backdrop,
  ]);
