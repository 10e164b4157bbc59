import type { AnimationDocument } from './AnimationDocument';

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

const transform = ({ anchor, position, scale, rotation, opacity }: Placement) => ({
  a: anchor ?? still([0, 0]),
  p: position ?? still([0, 0]),
  s: scale ?? still([100, 100]),
  r: rotation ?? still(0),
  o: opacity ?? still(100),
});

export const ellipse = (x: number, y: number, width: number, height = width): object => ({ ty: 'el', d: 1, p: still([x, y]), s: still([width, height]) });

/** `x` and `y` are the centre. */
export const rectangle = (x: number, y: number, width: number, height: number, radius = 0): object => ({
  ty: 'rc',
  d: 1,
  p: still([x, y]),
  s: still([width, height]),
  r: still(radius),
});

/** A vertex, then its handles, measured from it: the arriving and the leaving one. */
export type Vertex = readonly [x: number, y: number, inX?: number, inY?: number, outX?: number, outY?: number];

export const path = (vertices: readonly Vertex[], closed = false): object => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: closed,
      v: vertices.map(([x, y]) => [x, y]),
      i: vertices.map(([, , x = 0, y = 0]) => [x, y]),
      o: vertices.map(([, , , , x = 0, y = 0]) => [x, y]),
    },
  },
});

/** "#rrggbb" in the channels of the format, from 0 to 1. */
const channels = (color: string): Values => [...[1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255), 1];

export const fill = (color: string, opacity = 100): object => ({ ty: 'fl', c: still(channels(color)), o: still(opacity), r: 1 });

export const stroke = (color: string, width: number, opacity = 100): object => ({ ty: 'st', c: still(channels(color)), o: still(opacity), w: still(width), lc: 2, lj: 2 });

/** Draws only a part of the paths of its layer, from `start` to `end` percent. */
export const trim = (start: Property, end: Property, offset: Property = still(0)): object => ({ ty: 'tm', s: start, e: end, o: offset, m: 1 });

export const group = (items: readonly object[], placement: Placement = {}): object => ({ ty: 'gr', it: [...items, { ty: 'tr', ...transform(placement) }] });

/** The player paints layers of this name in the platform's illustration colour. */
export const BRAND_LAYER = 'color_illustration_primary';
export const BRAND_COLOR = '#0068d9';

export interface Layer {
  name: string;
  shapes: readonly object[];
  placement?: Placement;
}

/** A document of one level; its first layer is in front. */
export const animation = (name: string, [width, height]: readonly [number, number], frames: number, layers: readonly Layer[]): AnimationDocument => ({
  v: '5.9.6',
  fr: FRAME_RATE,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  nm: name,
  ddd: 0,
  assets: [],
  layers: layers.map(({ name: nm, shapes, placement = {} }, index) => ({
    ddd: 0,
    ind: index + 1,
    ty: 4,
    nm,
    sr: 1,
    ks: transform(placement),
    ao: 0,
    shapes,
    ip: 0,
    op: frames + 1,
    st: 0,
    bm: 0,
  })),
  markers: [],
});
