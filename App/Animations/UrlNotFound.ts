import { backdrop } from './backdrop';
import { INK, figure } from './figures';
import { BRAND_COLOR, animation, brandLayer, draw, easings, ellipse, fill, group, layer, moving, paint, rectangle, stroke, together } from './pieces';

/** Rises into place while it appears. */
const rise = (start: number, from: readonly number[], to: readonly number[]) => ({
  position: moving([[start, from], [start + 48, to]], easings.settle),
  opacity: moving([[start, 0], [start + 48, 100]], easings.settle),
});

const nod = { position: moving([[23.4, [0, 0]], [42.6, [0, 1]], [60.6, [0, 0]]], easings.settle) };

/** A woman looks for an address that isn't there. */
export const makeUrlNotFound = () => {
  const woman = figure({
    x: 112,
    y: 144,
    hair: 'long',
    skin: '#c98a62',
    frontArm: [[22, -12], [40, -30]],
    backArm: [[-20, -18], [-18, 2]],
    backLeg: [[34, -8], [38, 28]],
    frontLeg: [[46, -2], [52, 28]],
  });
  const search = rise(4.8, [209, 62.9518], [208.9955, 40]);
  return animation('Layout/Illustration/url-not-found', [300, 204], 141.2, [
    brandLayer([group([ellipse(24, 22, 38), stroke(BRAND_COLOR, 7)]), draw(BRAND_COLOR, 9, 'M40,38l14,14')], search),
    layer('Glass', [draw(INK, 4.5, 'M17,15l14,14M31,15l-14,14'), group([ellipse(24, 22, 38), fill('#ffffff')])], search),
    layer(
      'Screen',
      [
        draw('#ffffff', 5, 'M14,34h36M14,48h22'),
        group([ellipse(12, 9, 5), ellipse(21, 9, 5), ellipse(30, 9, 5), fill('#ffffff')]),
        paint('#c4cad6', 'M0,18v-12c0,-3.3 2.7,-6 6,-6h56c3.3,0 6,2.7 6,6v12z'),
        group([rectangle(34, 33, 68, 66, 6), fill('#e2e6ee')]),
      ],
      rise(0.6, [208, 175], [207.9955, 111]),
    ),
    ...woman.frontArm,
    ...together(nod, woman.head),
    ...woman.top,
    ...together(nod, woman.hair),
    ...woman.bottom,
    brandLayer([paint(BRAND_COLOR, 'M82,146h56c5,0 9,4 9,9v25h-74v-25c0,-5 4,-9 9,-9z', 45)]),
    backdrop,
  ]);
};
