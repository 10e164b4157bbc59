/*
 * Draws the reusable pieces that scenes are composed of, such as papers, devices, plants and
 * marks. The pieces read their colours from the shared tones, so a caller passes positions and at
 * most the name of a tone. Most draw around their own origin and are then moved by a transform,
 * whose steps apply from right to left: scale first, then turn, then move. There is no z-index in
 * SVG, so what is written later covers what came before. Children passed to a piece use that
 * piece's coordinates and are not clipped to it.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { useTones, type Tones } from './tones';

/** Every scene is 320 wide and 200 high and stands on this line. */
export const FLOOR = 178;

/**
 * The point means something different per piece: the upper left corner for Paper, the centre for
 * Badge, the foot for Laptop. Look at the piece's path before placing it.
 */
interface Placed {
  x: number;
  y: number;
}

/** The soft shape behind a scene, the floor and a few sparks. */
export const Backdrop = ({ mirrored = false, floor = true }: { mirrored?: boolean; floor?: boolean }) => {
  // Mirroring maps x to 320 - x, so the spark at 52 lands on 268. Without a floor both the line
  // and the flat-bottomed shape go, replaced by a rounded one that seems to float. The flat shape
  // ends at a literal 178, which has to stay equal to FLOOR.
  const tones = useTones();
  return (
    <G transform={mirrored ? 'translate(320 0) scale(-1 1)' : undefined}>
      <Path
        d={
          floor
            ? 'M40,178c-20,-18-22,-52-2,-72c18,-18 22,-16 36,-44c16,-32 62,-44 98,-36c30,7 40,-4 68,8c38,16 56,62 48,100c-4,20-10,34-22,44z'
            : 'M38,166c-22,-18-20,-50 0,-68c18,-16 22,-18 36,-42c18,-30 62,-42 98,-34c30,7 40,-4 68,8c40,17 58,62 46,100c-12,40-50,42-84,44c-30,2-44,14-78,12c-34,-1-66,-4-86,-20z'
        }
        fill={tones.veil}
      />
      {floor && <Path d={`M16,${FLOOR}h288`} stroke={tones.accent} strokeWidth={2} strokeLinecap="round" opacity={0.35} />}
      <Spark x={52} y={44} />
      <Spark x={284} y={36} size={5} />
      <Circle cx={268} cy={22} r={2.5} fill={tones.accent} opacity={0.5} />
      <Circle cx={30} cy={76} r={3} stroke={tones.accent} strokeWidth={1.5} fill="none" opacity={0.5} />
    </G>
  );
};

/**
 * The star is drawn with a reach of 1 from its centre, so `size` is its radius in scene units: 7
 * gives a star 14 wide.
 */
export const Spark = ({ x, y, size = 7 }: Placed & { size?: number }) => (
  <Path d="M0,-1Q0.12,-0.12 1,0Q0.12,0.12 0,1Q-0.12,0.12 -1,0Q-0.12,-0.12 0,-1z" transform={`translate(${x} ${y}) scale(${size})`} fill={useTones().accent} opacity={0.55} />
);

interface Box extends Placed {
  width: number;
  height: number;
}

/**
 * The faint ink rectangle lies 3 lower and is painted first, so just its lower edge shows as a
 * shadow. Children count from the paper's upper left corner and are painted over its outline.
 */
export const Paper = ({ x, y, width, height, radius = 8, children }: Box & { radius?: number; children?: ReactNode }) => {
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={0} y={3} width={width} height={height} rx={radius} fill={tones.ink} opacity={0.07} />
      <Rect x={0} y={0} width={width} height={height} rx={radius} fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      {children}
    </G>
  );
};

/** Lines of text, each `width` long but the last. */
export const Lines = ({ x, y, width, count = 3, gap = 10, tone = 'line' }: Placed & { width: number; count?: number; gap?: number; tone?: keyof Tones }) => {
  // Round caps add 2 at both ends, which is why a line starts at x + 2 and is 4 shorter. With
  // width 62 and two lines, the first spans the full 62 and the last 62 * 0.6 = 37.2. A single
  // line keeps its full width. `y` is the middle of the first line, and a width too small to leave
  // a positive length would draw backwards.
  const tones = useTones();
  return (
    <Path
      d={Array.from({ length: count }, (_, index) => `M${x + 2},${y + index * gap}h${(count > 1 && index === count - 1 ? width * 0.6 : width) - 4}`).join('')}
      stroke={tones[tone]}
      strokeWidth={4}
      strokeLinecap="round"
    />
  );
};

/** A page in a browser. */
export const Page = ({ x, y, width, height, children }: Box & { children?: ReactNode }) => {
  // The header strip is inset by 0.75, half of Paper's outline, and its corners use 7.25, which is
  // Paper's default radius of 8 less that inset. Changing that default would make the corners stop
  // matching. Children share the page's origin, so content has to start below y = 16 to clear the
  // strip.
  const tones = useTones();
  return (
    <Paper x={x} y={y} width={width} height={height}>
      <Path d={`M0.75,16v-8a7.25,7.25 0 0 1 7.25,-7.250h${width - 16}a7.25,7.25 0 0 1 7.25,7.250v8z`} fill={tones.pale} />
      <Circle cx={10} cy={8.5} r={2.3} fill={tones.accent} />
      <Circle cx={18} cy={8.5} r={2.3} fill={tones.mid} />
      <Circle cx={26} cy={8.5} r={2.3} fill={tones.mid} />
      {children}
    </Paper>
  );
};

/**
 * Strokes around 0,0, sized for Badge's disc of radius 12. Tiny segments such as `v0.2` become
 * dots through the round line caps; with butt caps they would almost vanish.
 */
const marks = {
  check: 'M-5,0.500l3.5,3.500l6.5,-7.5',
  cross: 'M-4,-4l8,8M4,-4l-8,8',
  alert: 'M0,-5.500v6M0,4.800v0.2',
  plus: 'M-5,0h10M0,-5v10',
  minus: 'M-5,0h10',
  question: 'M-3,-3a3,3 0 1 1 4.5,2.600q-1.5,0.9-1.5,2.400M0,5v0.2',
  pause: 'M-2.5,-4v8M2.5,-4v8',
};

/** A round mark that sums up what a scene says. */
export const Badge = ({ x, y, radius = 14, mark, tone = 'accent' }: Placed & { radius?: number; mark: keyof typeof marks; tone?: keyof Tones }) => {
  // Everything is drawn for a radius of 12 and scaled, so the coloured disc ends exactly at
  // `radius`. The paper rim reaches further, 13.5 / 12 of it: a radius of 14 covers 15.75, which
  // separates the badge from whatever it overlaps.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 12})`}>
      <Circle r={13.5} fill={tones.paper} />
      <Circle r={12} fill={tones[tone]} />
      <Path d={marks[mark]} stroke={tones.paper} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </G>
  );
};

/**
 * Scaled from a disc of 12 like Badge, but without the paper rim, so it covers no more than
 * `radius`. The triangle runs from -3 to 5, a little right of the centre, to look balanced.
 */
export const PlayMark = ({ x, y, radius = 14 }: Placed & { radius?: number }) => {
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 12})`}>
      <Circle r={12} fill={tones.accent} />
      <Path d="M-3,-5l8,5l-8,5z" fill={tones.paper} stroke={tones.paper} strokeWidth={1.5} strokeLinejoin="round" />
    </G>
  );
};

/** Stands on its lower edge. */
export const Plant = ({ x, y = FLOOR, scale = 1 }: { x: number; y?: number; scale?: number }) => {
  // The leaves are painted first and the pot last, so the pot hides where they join. The pot's
  // bottom is at 0, hence scaling shrinks the plant towards its foot and it keeps standing on `y`
  // at any scale.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M0,-20c-2,-18-14,-28-24,-30c-2,14 6,28 24,30z" fill={tones.mid} />
      <Path d="M0,-20c0,-20 8,-34 20,-40c6,16-2,34-20,40z" fill={tones.accent} />
      <Path d="M0,-18c-6,-20-4,-38 0,-50c8,12 8,32 0,50z" fill={tones.deep} />
      <Path d="M0,-18v-34M0,-20q4,-16 13,-26M0,-20q-6,-12-16,-20" stroke={tones.paper} strokeWidth={1} strokeLinecap="round" fill="none" opacity={0.6} />
      <Path d="M-13,-22h26l-3,20a3,3 0 0 1-3,2h-14a3,3 0 0 1-3,-2z" fill={tones.paper} stroke={tones.line} strokeWidth={1.5} strokeLinejoin="round" />
      <Path d="M-12,-15.500h24" stroke={tones.line} strokeWidth={1.5} />
    </G>
  );
};

/**
 * The origin is near the middle of the cloud, not at a corner. Only the paper tone gets an
 * outline, since the other tones stand out by their fill.
 */
export const Cloud = ({ x, y, scale = 1, tone = 'paper' }: Placed & { scale?: number; tone?: keyof Tones }) => {
  const tones = useTones();
  return (
    <Path
      d="M-34,16a13,13 0 0 1-2,-26a17,17 0 0 1 30,-10a19,19 0 0 1 34,8a14,14 0 0 1 4,28z"
      transform={`translate(${x} ${y}) scale(${scale})`}
      fill={tones[tone]}
      stroke={tones.line}
      strokeWidth={tone === 'paper' ? 1.5 : 0}
      strokeLinejoin="round"
    />
  );
};

/** A speech bubble whose tail points down to the left, or to the right when `flip`. */
export const Bubble = ({ x, y, width, height, tone = 'paper', flip = false, children }: Box & { tone?: keyof Tones; flip?: boolean; children?: ReactNode }) => {
  // The tail joins the lower edge between x = 19.5 and x = 36 and hangs about 13 below `height`.
  // The width must be at least 46 and the height at least 20: the path writes a minus sign before
  // `width - 46` and `height - 20`, so a negative result would give an unreadable `--`. Flipping
  // mirrors the outline alone, so that children stay readable.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path
        d={`M10,0h${width - 20}a10,10 0 0 1 10,10v${height - 20}a10,10 0 0 1 -10,10h-${width - 46}l-15,13q-1.5,1 -1.5,-1v-12h-9.5a10,10 0 0 1 -10,-10v-${height - 20}a10,10 0 0 1 10,-10z`}
        transform={flip ? `translate(${width} 0) scale(-1 1)` : undefined}
        fill={tones[tone]}
        stroke={tone === 'paper' ? tones.line : tones[tone]}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
      {children}
    </G>
  );
};

/** A phone of 62 x 122 points, drawn from its upper left corner. */
export const Phone = ({ x, y, scale = 1, turn = 0, children }: Placed & { scale?: number; turn?: number; children?: ReactNode }) => {
  // Turning happens around the upper left corner, not the middle, so a turned phone also shifts
  // sideways. Children use the unscaled 62 x 122 grid; the visible screen runs from 4 to 58 across
  // and 4 to 118 down, with the dark pill at the top reaching y = 11. To stand on the floor, `y`
  // is about FLOOR - 122 * scale.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
      <Rect x={0} y={0} width={62} height={122} rx={10} fill={tones.ink} />
      <Rect x={4} y={4} width={54} height={114} rx={7} fill={tones.paper} />
      <Rect x={23} y={7} width={16} height={4} rx={2} fill={tones.ink} />
      {children}
    </G>
  );
};

/** Stands on its lower edge; the screen is 120 x 74 and begins 60 to the left. */
export const Laptop = ({ x, y, scale = 1, children }: Placed & { scale?: number; children?: ReactNode }) => {
  // The inner group moves the origin to the screen's upper left corner, so children count from 0,0
  // up to 120,74. The keyboard base is painted after them and covers anything that hangs far
  // enough below the screen.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Rect x={-64} y={-88} width={128} height={84} rx={7} fill={tones.ink} />
      <Rect x={-60} y={-84} width={120} height={74} rx={4} fill={tones.paper} />
      <G transform="translate(-60 -84)">{children}</G>
      <Path d="M-78,-6h156v1a6,6 0 0 1-6,6h-144a6,6 0 0 1-6,-6z" fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Path d="M-14,-6h28v1a2,2 0 0 1-2,2h-24a2,2 0 0 1-2,-2z" fill={tones.line} />
    </G>
  );
};

export const Magnifier = ({ x, y, scale = 1, children }: Placed & { scale?: number; children?: ReactNode }) => {
  // The origin is the centre of the lens, and the handle points to the lower right. It is painted
  // first so that the ring covers its upper end. The lens is opaque and hides what lies behind it;
  // children come after the tint and before the glint, so they look as if they were behind glass.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M22,22l24,24" stroke={tones.deep} strokeWidth={10} strokeLinecap="round" />
      <Circle r={29} fill={tones.paper} stroke={tones.accent} strokeWidth={7} />
      <Circle r={25} fill={tones.accent} opacity={0.1} />
      {children}
      <Path d="M-16,-6a17,17 0 0 1 10,-10" stroke={tones.paper} strokeWidth={4} strokeLinecap="round" fill="none" />
    </G>
  );
};

/** A month of 5 x 4 days; `chosen` days are filled. */
export const CalendarSheet = ({ x, y, chosen, scale = 1 }: Placed & { chosen?: readonly number[]; scale?: number }) => {
  // Days count from 0 to 19, row by row. Day 7 is column 2 of row 1, thus at x = 12 + 2 * 21 = 54
  // and y = 37 + 17 = 54. Without `chosen` no day is filled. The header path is made for a paper
  // of 124 with radius 10, so those numbers must change together.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Paper x={0} y={0} width={124} height={110} radius={10}>
        <Path d="M0.75,28v-18a9.25,9.25 0 0 1 9.25,-9.250h104a9.25,9.25 0 0 1 9.25,9.250v18z" fill={tones.accent} />
        <Path d="M30,-6v14M94,-6v14" stroke={tones.ink} strokeWidth={5} strokeLinecap="round" />
        <Lines x={44} y={16} width={36} count={1} tone="paper" />
        {Array.from({ length: 20 }, (_, day) => (
          <Rect key={day} x={12 + (day % 5) * 21} y={37 + Math.floor(day / 5) * 17} width={16} height={12} rx={3.5} fill={chosen?.includes(day) ? tones.accent : tones.shade} />
        ))}
      </Paper>
    </G>
  );
};

export const Envelope = ({ x, y, scale = 1, open = false, children }: Placed & { scale?: number; open?: boolean; children?: ReactNode }) => {
  // Children are painted between the back and the front pocket, so their lower part looks tucked
  // in. An open flap goes behind everything; a closed one is painted last and covers the children
  // too. The body spans y = 28 to 88, the space above it being left for the open flap, so a closed
  // envelope appears 28 * scale below `y`.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      {open && <Path d="M0,30l50,-36a8,8 0 0 1 10,0l50,36z" fill={tones.deep} />}
      <Rect x={0} y={28} width={110} height={60} rx={8} fill={open ? tones.deep : tones.mid} />
      {children}
      <Path d="M0,32l48,30a12,12 0 0 0 14,0l48,-30v50a8,8 0 0 1-8,8h-94a8,8 0 0 1-8,-8z" fill={open ? tones.accent : tones.mid} />
      {!open && <Path d="M0,82v-46a8,8 0 0 1 8,-8h94a8,8 0 0 1 8,8l-48,32a12,12 0 0 1-14,0l-48,-32" fill={tones.accent} />}
    </G>
  );
};

export const Clock = ({ x, y, radius = 24 }: Placed & { radius?: number }) => {
  // Drawn for a radius of 24 and scaled as a whole, so rim and hands grow with the dial.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 24})`}>
      <Circle r={24} fill={tones.accent} />
      <Circle r={18.5} fill={tones.paper} />
      <Path d="M0,-11v11l8,5" stroke={tones.ink} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </G>
  );
};

/**
 * Eight teeth around 0,0 that reach 23.7 from the centre. Because of this symmetry a turn of 45
 * degrees looks like no turn.
 */
const GEAR =
  'M17.4,-4.6L23.7,-4.1V4.1L17.4,4.6L15.6,9L19.6,13.9L13.9,19.6L9,15.6L4.6,17.4L4.1,23.7H-4.1L-4.6,17.4L-9,15.6L-13.9,19.6L-19.6,13.9L-15.6,9L-17.4,4.6L-23.7,4.1V-4.1L-17.4,-4.6L-15.6,-9L-19.6,-13.9L-13.9,-19.6L-9,-15.6L-4.6,-17.4L-4.1,-23.7H4.1L4.6,-17.4L9,-15.6L13.9,-19.6L19.6,-13.9L15.6,-9z';

export const Gear = ({ x, y, scale = 1, turn = 0, tone = 'accent' }: Placed & { scale?: number; turn?: number; tone?: keyof Tones }) => {
  // The stroke has the fill's colour: it rounds the teeth and widens the gear by 1.5, to about
  // 25.2 * scale from the centre. The hole is a paper-coloured disc, so it doesn't show what is
  // behind the gear.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
      <Path d={GEAR} fill={tones[tone]} stroke={tones[tone]} strokeWidth={3} strokeLinejoin="round" />
      <Circle r={8} fill={tones.paper} />
    </G>
  );
};

export const Padlock = ({ x, y, scale = 1 }: Placed & { scale?: number }) => {
  // The origin is the middle of the body's upper edge. The body reaches 38 * scale below it, and
  // the shackle runs 2 into the body so that its open ends are hidden.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M-15,2v-14a15,15 0 0 1 30,0v14" stroke={tones.deep} strokeWidth={7} fill="none" />
      <Rect x={-24} y={0} width={48} height={38} rx={8} fill={tones.accent} />
      <Path d="M0,16v8" stroke={tones.paper} strokeWidth={5} strokeLinecap="round" />
      <Circle cy={15} r={4.5} fill={tones.paper} />
    </G>
  );
};

/** Mountains and a sun: a picture of anything. */
export const Picture = ({ x, y, width, height }: Box) => {
  // Drawn on 48 x 32 and stretched separately in both directions. At 36 x 22 the factors are 0.75
  // and 0.6875, so the sun turns slightly oval; sizes close to 3:2 look best.
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${width / 48} ${height / 32})`}>
      <Rect x={0} y={0} width={48} height={32} rx={3} fill={tones.pale} />
      <Circle cx={36} cy={9} r={4} fill={tones.paper} />
      <Path d="M0,29l13,-14l11,11l8,-7l16,11a3,3 0 0 1-3,2h-42a3,3 0 0 1-3,-3z" fill={tones.accent} />
      <Path d="M17,32l15,-13l16,11a3,3 0 0 1-3,2z" fill={tones.mid} />
    </G>
  );
};

/** Stands on the floor; `y` is the top of the board. */
export const Desk = ({ x, y, width }: Placed & { width: number }) => {
  // Drawn in scene coordinates without a transform, because the legs must reach FLOOR whatever `y`
  // is. They lean outwards by 6 on their way down, and the board is painted over their upper ends.
  const tones = useTones();
  return (
    <G>
      <Path d={`M${x + 12},${y}L${x + 6},${FLOOR}M${x + width - 12},${y}L${x + width - 6},${FLOOR}`} stroke={tones.line} strokeWidth={5} strokeLinecap="round" />
      <Rect x={x} y={y - 3} width={width} height={7} rx={3.5} fill={tones.deep} />
    </G>
  );
};

/**
 * `x` is the centre here, not the left edge: x = 160 with width 80 covers 120 to 200. Put it
 * before the object it belongs to, or it will be painted over that object's foot.
 */
export const Shadow = ({ x, width }: { x: number; width: number }) => <Ellipse cx={x} cy={FLOOR} rx={width / 2} ry={3} fill={useTones().ink} opacity={0.1} />;
