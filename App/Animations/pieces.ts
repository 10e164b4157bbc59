/** The parts of animation documents. Their short field names are those of the format. */

export const FRAME_RATE = 60;

type Values = readonly number[];
type Handle = readonly [x: number, y: number];
/** How a value leaves a keyframe, and how it arrives at the next. */
export type Easing = readonly [leave: Handle, arrive: Handle];

export const easings = {
  even: [[0, 0], [1, 1]],
  sway: [[0.42, 0], [0.58, 1]],
  settle: [[0.5, 0.35], [0.15, 1]],
  pulse: [[0.5, 0], [0.5, 1]],
} as const satisfies Record<string, Easing>;

export type Property = { a: 0; k: number | Values } | { a: 1; k: readonly object[] };

export const still = (value: number | Values): Property => ({ a: 0, k: value });

/** A value that moves from keyframe to keyframe: [frame, value]. */
export const moving = (keyframes: readonly (readonly [frame: number, value: number | Values])[], [leave, arrive]: Easing = easings.sway): Property => ({
  a: 1,
  k: keyframes.map(([frame, value], index) => {
    const s = typeof value === 'number' ? [value] : value;
    if (index === keyframes.length - 1) return { t: frame, s };
    return { t: frame, s, o: { x: s.map(() => leave[0]), y: s.map(() => leave[1]) }, i: { x: s.map(() => arrive[0]), y: s.map(() => arrive[1]) } };
  }),
});

export interface Placement {
  anchor?: Property;
  position?: Property;
  /** Percent. */
  scale?: Property;
  /** Degrees. */
  rotation?: Property;
  /** Percent. */
  opacity?: Property;
}

export const transform = ({ anchor, position, scale, rotation, opacity }: Placement) => ({
  a: anchor ?? still([0, 0]),
  p: position ?? still([0, 0]),
  s: scale ?? still([100, 100]),
  r: rotation ?? still(0),
  o: opacity ?? still(100),
});

export const ellipse = (x: number, y: number, width: number, height = width): object => ({ ty: 'el', d: 1, p: still([x, y]), s: still([width, height]) });

/** A rectangle by its top left corner. */
export const box = (x: number, y: number, width: number, height: number, radius = 0): object => ({
  ty: 'rc',
  d: 1,
  p: still([x + width / 2, y + height / 2]),
  s: still([width, height]),
  r: still(radius),
});

/** A vertex, then its handles, measured from it: the arriving and the leaving one. */
type Vertex = [x: number, y: number, inX: number, inY: number, outX: number, outY: number];

const path = (vertices: readonly Vertex[], closed: boolean): object => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: closed,
      v: vertices.map(([x, y]) => [x, y]),
      i: vertices.map(([, , x, y]) => [x, y]),
      o: vertices.map(([, , , , x, y]) => [x, y]),
    },
  },
});

const commands = /([MLHVCQZ])([^MLHVCQZ]*)/gi;

/** The outlines of an SVG path without arcs, so that a drawing reads here as it does in an SVG file. */
export const outline = (d: string): object[] => {
  const outlines: object[] = [];
  let vertices: Vertex[] = [];
  let [x, y] = [0, 0];
  const end = (closed: boolean): void => {
    if (vertices.length > 1) outlines.push(path(vertices, closed));
    vertices = [];
  };
  const curve = (leave: Handle, arrive: Handle, [toX, toY]: Handle): void => {
    if (!vertices.length) vertices.push([x, y, 0, 0, 0, 0]);
    const last = vertices.at(-1);
    if (last) [last[4], last[5]] = [leave[0] - x, leave[1] - y];
    vertices.push([toX, toY, arrive[0] - toX, arrive[1] - toY, 0, 0]);
    [x, y] = [toX, toY];
  };
  for (const [, letter = '', text = ''] of d.matchAll(commands)) {
    const command = letter.toUpperCase();
    const numbers = (text.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const size = { H: 1, V: 1, C: 6, Q: 4 }[command] ?? 2;
    if (command === 'Z') {
      const [first] = vertices;
      end(true);
      if (first) [x, y] = first;
    }
    for (let at = 0; at < numbers.length; at += size) {
      const [fromX, fromY] = letter === command ? [0, 0] : [x, y];
      const point = (index: number): Handle => [fromX + (numbers[at + index] ?? 0), fromY + (numbers[at + index + 1] ?? 0)];
      if (command === 'M' && at === 0) {
        end(false);
        [x, y] = point(0);
      } else if (command === 'C') curve(point(0), point(2), point(4));
      else if (command === 'Q') {
        const [bend, to] = [point(0), point(2)];
        curve([x + ((bend[0] - x) * 2) / 3, y + ((bend[1] - y) * 2) / 3], [to[0] + ((bend[0] - to[0]) * 2) / 3, to[1] + ((bend[1] - to[1]) * 2) / 3], to);
      } else {
        const to: Handle = command === 'H' ? [point(0)[0], y] : command === 'V' ? [x, fromY + (numbers[at] ?? 0)] : point(0);
        curve([x, y], to, to);
      }
    }
  }
  end(false);
  return outlines;
};

/** "#rrggbb" in the channels of the format, from 0 to 1. */
const channels = (color: string): Values => [...[1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255), 1];

export const fill = (color: string, opacity = 100): object => ({ ty: 'fl', c: still(channels(color)), o: still(opacity), r: 1 });
/** Leaves a hole where outlines overlap. */
const fillWithHoles = (color: string, opacity?: number): object => ({ ...fill(color, opacity), r: 2 });

export const stroke = (color: string, width: number, opacity = 100): object => ({ ty: 'st', c: still(channels(color)), o: still(opacity), w: still(width), lc: 2, lj: 2 });

/** Draws only a part of the paths of its layer, from `start` to `end` percent. */
export const trim = (start: Property, end: Property, offset: Property = still(0)): object => ({ ty: 'tm', s: start, e: end, o: offset, m: 1 });

export const group = (items: readonly object[], placement: Placement = {}): object => ({ ty: 'gr', it: [...items, { ty: 'tr', ...transform(placement) }] });

/** Filled outlines: `paint('#ffffff', 'M0,0h10v10z')`. */
export const paint = (color: string, d: string, opacity?: number): object => group([...outline(d), fillWithHoles(color, opacity)]);
/** Drawn lines, with round ends. */
export const draw = (color: string, width: number, d: string, opacity?: number): object => group([...outline(d), stroke(color, width, opacity)]);
