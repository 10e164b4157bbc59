import { fill, group, paint, path, still } from './pieces';
import { at, drawing } from './scene';

/** The soft shape behind the scenes of 300 x 204. */
export const PEBBLE = path(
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
);

export const ground = (opacity = 3, size = 100) => drawing('background/06', at(0, 0, { scale: still([size, size]) }), group([PEBBLE, fill('#000000', opacity)]));

type Point = readonly [x: number, y: number];

/** A pointed leaf from its foot to its tip; `bend` moves its middle to the right of that way. */
export const blade = (color: string, [x, y]: Point, [tipX, tipY]: Point, width: number, bend = 0): object => {
  const [dx, dy] = [tipX - x, tipY - y];
  const length = Math.hypot(dx, dy);
  const side = (offset: number): string => [x + dx * 0.45 - (dy / length) * offset, y + dy * 0.45 + (dx / length) * offset].map((value) => value.toFixed(2)).join();
  return paint(color, `M${x},${y}Q${side(bend + width)},${tipX},${tipY}Q${side(bend - width)},${x},${y}z`);
};
