import { paint, still } from './pieces';
import { BRAND_COLOR, GROUND_LAYER, at, drawing } from './scene';

const PEBBLE =
  'M34,172C8,154 14,118 34,98C52,80 58,78 72,52C92,20 132,10 166,18C196,25 208,14 234,26C272,42 286,86 276,124C266,164 230,182 196,182C136,184 56,186 34,172z';

/** The soft shape behind a scene of 300 x 204; `size` is in percent. */
export const ground = (size = 100) => drawing(GROUND_LAYER, at(0, 0, { scale: still([size, size]) }), paint(BRAND_COLOR, PEBBLE, 12));

type Point = readonly [x: number, y: number];

/** A pointed leaf from its foot to its tip; `bend` moves its middle to the right of that way. */
export const blade = (color: string, [x, y]: Point, [tipX, tipY]: Point, width: number, bend = 0): object => {
  const [dx, dy] = [tipX - x, tipY - y];
  const length = Math.hypot(dx, dy);
  const side = (offset: number): string => [x + dx * 0.45 - (dy / length) * offset, y + dy * 0.45 + (dx / length) * offset].map((value) => value.toFixed(2)).join();
  return paint(color, `M${x},${y}Q${side(bend + width)},${tipX},${tipY}Q${side(bend - width)},${x},${y}z`);
};
