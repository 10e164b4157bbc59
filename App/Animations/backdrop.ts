import { BRAND_COLOR, BRAND_LAYER, fill, group, path, type Layer } from './pieces';

/** The soft shape behind the scenes of 300 x 204. */
export const backdrop: Layer = {
  name: BRAND_LAYER,
  shapes: [
    group([
      path(
        [
          [34, 172, 22, 14, -26, -18],
          [34, 98, -20, 20, 18, -18],
          [72, 52, -14, 26, 20, -32],
          [166, 18, -34, -8, 30, 7],
          [234, 26, -26, -12, 38, 16],
          [276, 124, 10, -38, -10, 40],
          [196, 182, 34, 0, -60, 2],
        ],
        true,
      ),
      fill(BRAND_COLOR, 12),
    ]),
  ],
};
