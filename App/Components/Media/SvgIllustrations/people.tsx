/*
 * Draws a whole person from a hip position and four limbs, and a round portrait of head and
 * shoulders. Both use the same Head and Hair, which are placed relative to a hip at 0,0, so the
 * portrait has to move that origin below its frame. Clothes and facial lines follow the shared
 * tones, while skin and hair use fixed colours that the accent does not change. Depth comes purely
 * from the order in which the body parts are painted.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { useTones } from './tones';

type Point = readonly [x: number, y: number];
/** A limb bends at its first point and ends in its second, both measured from the hip. */
type Limb = readonly [bend: Point, end: Point];

const skins = { light: '#f3bfa2', tan: '#c98a62', dark: '#8a5638' };
const hairs = { black: '#2a2433', brown: '#6b4230', grey: '#a9a7b5' };

export interface PersonProps {
  /** Where the hip is. */
  x: number;
  /**
   * With the default legs the soles are 58 below the hip, 50 for the leg and 8 for the shoe. A
   * person at y = 120 and scale 1 therefore stands on 178, the floor; at another scale take 58 *
   * scale off the floor.
   */
  y: number;
  scale?: number;
  /** Looks to the left. */
  flip?: boolean;
  skin?: keyof typeof skins;
  hair?: 'short' | 'long' | 'bun' | 'curly';
  hairColor?: keyof typeof hairs;
  top?: 'accent' | 'paper' | 'mid' | 'deep';
  /** The arm behind the body, and the one before it. */
  backArm?: Limb;
  frontArm?: Limb;
  backLeg?: Limb;
  frontLeg?: Limb;
  /** Cut off at the hip: sitting behind a desk, shown in a frame. */
  bust?: boolean;
}

/**
 * `as const` keeps these as fixed pairs, which the Limb type asks for; plain arrays of numbers
 * would not fit it.
 */
const AT_REST = {
  backArm: [[-22, -22], [-16, -4]],
  frontArm: [[22, -22], [16, -4]],
  backLeg: [[-6, 24], [-7, 50]],
  frontLeg: [[7, 24], [8, 50]],
} as const;

/**
 * The bend is the control point of a quadratic curve, so the limb is pulled towards it but doesn't
 * reach it. The resting front arm starts at 10,-37 with its bend at 22,-22 and ends at 16,-4;
 * halfway it passes 17.5,-21.25.
 */
const curve = ([x, y]: Point, [[bendX, bendY], [endX, endY]]: Limb): string => `M${x},${y}Q${bendX},${bendY} ${endX},${endY}`;

/**
 * Covers just the hair in front of the head. 'long' looks like 'short' here, because its strands
 * must lie behind the neck and are painted earlier by Person and Portrait.
 */
const Hair = ({ kind, color }: { kind: NonNullable<PersonProps['hair']>; color: string }) => (
  <>
    {kind === 'curly' ? (
      <Path d="M-11,-62a6,6 0 0 1-1-9a6,6 0 0 1 6-7a7,7 0 0 1 11-1a6,6 0 0 1 7,7a5,5 0 0 1 0,8c-4,1-6-4-10-5c-5,1-9,1-13,7z" fill={color} />
    ) : (
      <Path d="M-10.5,-60c-3,-9 0,-17 9,-17.5c9,-1 14,7 11.5,14.5c-3,-1-5,-4-6,-7c-4,4-9,4-11,5c-1,2-2,3-3.5,5z" fill={color} />
    )}
    {kind === 'bun' && <Circle cx={-7} cy={-77} r={5.5} fill={color} />}
  </>
);

/**
 * The centre of the head is 61 above the hip. Eyes and mouth sit right of it, so the face looks to
 * the right until Person mirrors it.
 */
const Head = ({ skin, hair, hairColor }: Required<Pick<PersonProps, 'skin' | 'hair' | 'hairColor'>>) => {
  const { ink } = useTones();
  return (
    <>
      <Ellipse cx={0} cy={-61} rx={10} ry={11.5} fill={skins[skin]} />
      <Hair kind={hair} color={hairs[hairColor]} />
      <Circle cx={2} cy={-61} r={1.1} fill={ink} />
      <Circle cx={7.5} cy={-61} r={1.1} fill={ink} />
      <Path d="M2,-55.5q3,2.6 5.5,0" stroke={ink} strokeWidth={1.2} strokeLinecap="round" fill="none" />
    </>
  );
};

export const Person = ({
  x,
  y,
  scale = 1,
  flip = false,
  skin = 'light',
  hair = 'short',
  hairColor = 'black',
  top = 'accent',
  backArm = AT_REST.backArm,
  frontArm = AT_REST.frontArm,
  backLeg = AT_REST.backLeg,
  frontLeg = AT_REST.frontLeg,
  bust = false,
}: PersonProps) => {
  const tones = useTones();
  const [skinColor, shirt, hairTone] = [skins[skin], tones[top], hairs[hairColor]];
  const sleeve = { stroke: shirt, strokeWidth: 9, strokeLinecap: 'round', fill: 'none' } as const;
  // A deep shirt gets mid trousers and the other shirts get ink, so a dark top and dark legs don't
  // run together.
  const trousers = { stroke: top === 'deep' ? tones.mid : tones.ink, strokeWidth: 11, strokeLinecap: 'round', fill: 'none' } as const;
  // The order is the depth: long hair, back arm, legs, neck, torso, head, then the front arm over
  // it all. The back sleeve is painted twice, the second time in thin ink, to put it in shade;
  // that stroke must follow the spread to override the sleeve's colour. Flipping negates the
  // horizontal scale around the hip, so `x` stays put. The shoes are keyed by their x, hence the
  // two legs must end at different x values.
  return (
    <G transform={`translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})`}>
      {hair === 'long' && <Path d="M-10,-66c-5,10-3,22-7,30c7,4 20,4 27,0c-3,-9 1,-20-1,-30z" fill={hairTone} />}
      <Path d={curve([-9, -38], backArm)} {...sleeve} />
      <Path d={curve([-9, -38], backArm)} {...sleeve} stroke={tones.ink} opacity={0.14} />
      <Circle cx={backArm[1][0]} cy={backArm[1][1]} r={4.8} fill={skinColor} />
      {!bust && (
        <>
          <Path d={curve([-5, 0], backLeg)} {...trousers} />
          <Path d={curve([5, 0], frontLeg)} {...trousers} />
          {[backLeg, frontLeg].map(([, [footX, footY]]) => (
            <Path key={footX} d={`M${footX - 5.5},${footY + 8}v-5h8c5,0 8,2 8,5z`} fill={tones.deep} stroke={tones.deep} strokeWidth={1} strokeLinejoin="round" />
          ))}
        </>
      )}
      <Path d="M0,-42v-10" stroke={skinColor} strokeWidth={8} />
      <Path d="M-11,4c-1,-16-4,-30-3,-39c1,-7 7,-10 14,-10s13,3 14,10c1,9-2,23-3,39z" fill={shirt} />
      <Path d="M-4,-47v2c1,5 7,5 8,0v-2z" fill={skinColor} />
      <Head skin={skin} hair={hair} hairColor={hairColor} />
      <Path d={curve([10, -37], frontArm)} {...sleeve} />
      <Circle cx={frontArm[1][0]} cy={frontArm[1][1]} r={4.8} fill={skinColor} />
    </G>
  );
};

type PortraitProps = { x: number; y: number; size: number } & Pick<PersonProps, 'skin' | 'hair' | 'hairColor' | 'top'>;

/** Head and shoulders in a frame, for calls and contacts. */
export const Portrait = ({ x, y, size, skin = 'light', hair = 'short', hairColor = 'black', top = 'accent' }: PortraitProps) => {
  // Drawn on a 60 x 60 frame and scaled by size / 60; a corner radius of 30 makes the frame a
  // circle. Moving the hip to y = 88 puts the head's centre at 88 - 61 = 27. The shoulders end in
  // an arc of the same radius 30, so they follow the edge of the frame without clipping.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 60})`}>
      <Rect x={0} y={0} width={60} height={60} rx={30} fill={tones.pale} />
      <Path d="M14,52c1,-9 8,-13 16,-13s15,4 16,13a30,30 0 0 1-32,0z" fill={tones[top]} />
      <G transform="translate(30 88)">
        {hair === 'long' && <Path d="M-10,-66c-5,10-3,18-6,24c7,3 19,3 25,0c-3,-7 1,-16-1,-24z" fill={hairs[hairColor]} />}
        <Path d="M0,-44v-10" stroke={skins[skin]} strokeWidth={8} />
        <Head skin={skin} hair={hair} hairColor={hairColor} />
      </G>
    </G>
  );
};
