import { draw, ellipse, fill, group, paint, still, type Placement } from './pieces';
import { BRAND_COLOR, INK, at, branded, drawing, inked, object, type SceneObject } from './scene';

type Point = readonly [x: number, y: number];
/** A limb bends at its first point and ends in its second, both measured from the hip; a foot can turn. */
export type Limb = readonly [bend: Point, end: Point, footTurn?: number];

export interface Figure {
  /** A dark jumper, for whoever wears trousers in the platform's colour. */
  inkedJumper?: boolean;
  skin?: string;
  hairColor?: string;
  hair?: 'short' | 'long' | 'bun';
  backArm: Limb;
  frontArm: Limb;
  backLeg: Limb;
  frontLeg: Limb;
}

/** One unit long, and square to the way from one point to another. */
const normal = ([fromX, fromY]: Point, [toX, toY]: Point): Point => {
  const length = Math.hypot(toX - fromX, toY - fromY);
  return [(fromY - toY) / length, (toX - fromX) / length];
};
/** `share` of the way from one point to another. */
const between = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [x + (toX - x) * share, y + (toY - y) * share];

/** A bent limb that grows thinner from `width` to `endWidth`. */
export const limb = (color: string, start: Point, [bend, end]: Limb, width: number, endWidth: number): object => {
  const [first, last] = [normal(start, bend), normal(bend, end)];
  const corner: Point = [first[0] + last[0], first[1] + last[1]];
  const reach = (width + endWidth) / 2 / (corner[0] ** 2 + corner[1] ** 2);
  const edge = (side: 1 | -1): [from: Point, leave: Point, arrive: Point, to: Point] => {
    const shift = ([x, y]: Point, [byX, byY]: Point, by: number): Point => [x + side * byX * by, y + side * byY * by];
    const [from, knee, to] = [shift(start, first, width / 2), shift(bend, corner, reach), shift(end, last, endWidth / 2)];
    return [from, between(from, knee, 0.8), between(to, knee, 0.8), to];
  };
  const text = (points: readonly Point[]): string => points.map(([x, y]) => `${x.toFixed(2)},${y.toFixed(2)}`).join(' ');
  const [a, b, c, d] = edge(1);
  const [h, g, f, e] = edge(-1);
  return paint(color, `M${text([a])}C${text([b, c, d])}L${text([e])}C${text([f, g, h])}z`);
};

export const shoe = (color: string, [, [x, y], turn = 0]: Limb): object =>
  group([paint(color, 'M-5.5,7v-8h9l1,3c5,0.5 8,2 8,5z')], { position: still([x, y]), rotation: still(turn) });

const hairs = {
  short: 'M-10.5,-60c-3,-9 0,-17 9,-17.5c9,-1 14,7 11.5,14.5c-3,-1 -5,-4 -6,-7c-4,4 -9,4 -11,5c-1,2 -2,3 -3.5,5z',
  behind: 'M-10,-66c-5,10 -3,22 -7,30c7,4 20,4 27,0c-3,-9 1,-20 -1,-30z',
};

const part = (name: string, contents: SceneObject['contents']) => (x: number, y: number, placement?: Placement) => object(name, at(x, y, placement), contents);

/** Parts of a person that can move on their own. Each is placed by where the hip is. */
export const figure = ({ inkedJumper = false, skin = '#f3bfa2', hairColor = '#2a2433', hair = 'short', backArm, frontArm, backLeg, frontLeg }: Figure) => {
  const [cloth, jumper] = inkedJumper ? [inked, INK] : [branded, BRAND_COLOR];
  const hand = ([, [x, y]]: Limb) => group([ellipse(x, y, 9), fill(skin)]);
  const sleeve = (shoulder: Point, arm: Limb, color = jumper) => [limb(color, shoulder, arm, 11, 7.5), group([ellipse(...shoulder, 11), fill(color)])];
  return {
    frontArm: part('Arm', [cloth(at(0, 0), ...sleeve([9, -38], frontArm)), drawing('Hand', at(0, 0), hand(frontArm))]),
    head: part('Face', [
      drawing(
        'Face',
        at(0, 0),
        draw(INK, 1.2, 'M2,-55.5q3,2.6 5.5,0'),
        group([ellipse(2, -61, 2.2), ellipse(7.5, -61, 2.2), fill(INK)]),
        paint(hairColor, hairs.short),
        group([ellipse(0, -61, 20, 23), fill(skin)]),
        draw(skin, 8, 'M0,-45v-8'),
        ...(hair === 'bun' ? [group([ellipse(-7, -77, 11), fill(hairColor)])] : []),
        ...(hair === 'long' ? [paint(hairColor, hairs.behind)] : []),
      ),
    ]),
    top: part('Body', [
      cloth(at(0, 0), paint(jumper, 'M-11,4c0,-16 -4,-30 -3,-39c1,-8 6,-11 10,-12c1,4 7,4 8,0c5,1 9,4 10,12c1,9 -2,23 -2,39q-11.5,3 -23,0z')),
      drawing('Shade', at(0, 0, { opacity: still(16) }), ...sleeve([-9, -38], backArm, '#000000')),
      cloth(at(0, 0), ...sleeve([-9, -38], backArm)),
      drawing('Hand', at(0, 0), hand(backArm)),
    ]),
    bottom: part('Legs', [
      inked(at(0, 0), limb(INK, [5, 0], frontLeg, 15, 9), limb(INK, [-4, 0], backLeg, 15, 9), paint(INK, 'M-11,-1h23v2c0,5 -3,7 -6,7h-11c-3,0 -6,-2 -6,-7z')),
      drawing('Shade', at(0, 0, { opacity: still(35) }), shoe('#000000', frontLeg), shoe('#000000', backLeg)),
      branded(at(0, 0), shoe(BRAND_COLOR, frontLeg), shoe(BRAND_COLOR, backLeg)),
    ]),
  };
};
