import { BRAND_COLOR, brandLayer, draw, ellipse, fill, group, layer, paint, still, type Layer, type Placement } from './pieces';

export const INK = '#2b3550';
const SHADE = '#000000';

/** A limb bends at its first point and ends in its second, both measured from the hip. */
export type Limb = readonly [bend: readonly [number, number], end: readonly [number, number]];

export interface Figure {
  /** Where the hip is. */
  x: number;
  y: number;
  scale?: number;
  facesLeft?: boolean;
  skin?: string;
  hairColor?: string;
  hair?: 'short' | 'long';
  bun?: boolean;
  backArm: Limb;
  frontArm: Limb;
  backLeg: Limb;
  frontLeg: Limb;
}

const shoe = ([, [footX, footY]]: Limb): string => `M${footX - 6},${footY + 8}v-5h9c5,0 8,2 8,5z`;
const curve = (x: number, y: number, [bend, end]: Limb): string => `M${x},${y}Q${bend.join(',')},${end.join(',')}`;

/** A person in the brand's colour, in parts that can move on their own. The first layers are in front. */
export const figure = ({
  x,
  y,
  scale = 1,
  facesLeft = false,
  skin = '#f3bfa2',
  hairColor = '#2a2433',
  hair = 'short',
  bun = false,
  backArm,
  frontArm,
  backLeg,
  frontLeg,
}: Figure): Record<'frontArm' | 'head' | 'top' | 'hair' | 'bottom', Layer[]> => {
  const placement: Placement = { position: still([x, y]), scale: still([100 * scale * (facesLeft ? -1 : 1), 100 * scale]) };
  const place = (shapes: readonly object[]): object[] => [group(shapes, placement)];
  const hand = ([, [handX, handY]]: Limb): object => group([ellipse(handX, handY, 9.6), fill(skin)]);
  return {
    frontArm: [layer('Hand', place([hand(frontArm)])), brandLayer(place([draw(BRAND_COLOR, 9, curve(10, -37, frontArm))]))],
    head: [
      layer(
        'Head',
        place([
          draw(INK, 1.2, 'M2,-55.5q3,2.6 5.5,0'),
          group([ellipse(2, -61, 2.2), ellipse(7.5, -61, 2.2), fill(INK)]),
          paint(hairColor, 'M-10.5,-60c-3,-9 0,-17 9,-17.5c9,-1 14,7 11.5,14.5c-3,-1 -5,-4 -6,-7c-4,4 -9,4 -11,5c-1,2 -2,3 -3.5,5z'),
          ...(bun ? [group([ellipse(-7, -77, 11), fill(hairColor)])] : []),
          group([ellipse(0, -61, 20, 23), fill(skin)]),
          draw(skin, 8, 'M0,-44v-8'),
        ]),
      ),
    ],
    top: [
      brandLayer(place([paint(BRAND_COLOR, 'M-11,5c-1,-17 -4,-31 -3,-40c1,-7 7,-10 14,-10c7,0 13,3 14,10c1,9 -2,23 -3,40z')])),
      layer('Hand', place([hand(backArm)])),
      layer('Shade', place([draw(SHADE, 9, curve(-9, -38, backArm), 16)])),
      brandLayer(place([draw(BRAND_COLOR, 9, curve(-9, -38, backArm))])),
    ],
    /** Falls behind the shoulders, and moves with the head. */
    hair: hair === 'long' ? [layer('Hair', place([paint(hairColor, 'M-10,-66c-5,10 -3,22 -7,30c7,4 20,4 27,0c-3,-9 1,-20 -1,-30z')]))] : [],
    bottom: [
      layer('Shade', place([paint(SHADE, shoe(frontLeg) + shoe(backLeg), 35)])),
      brandLayer(place([paint(BRAND_COLOR, shoe(frontLeg) + shoe(backLeg))])),
      layer('Trousers', place([draw(INK, 11, curve(5, 0, frontLeg)), draw(INK, 11, curve(-5, 0, backLeg))])),
    ],
  };
};
