/*
 * Checks the built-in animations by what a player would make of their documents. One test compares
 * name, size and length, another samples moving properties at chosen frames, and a third follows
 * the links between layers. The sampling works out the easing curves here, independently of the
 * code that writes the keyframes. The last test covers the reader of SVG paths on its own.
 */
import { expect, it } from 'vitest';

import { LottieImages, getAnimation, type LottieName } from './LottieImages';
import { outline } from './pieces';
import { BRAND_LAYER } from './scene';

/**
 * Describes the stretch from this keyframe to the next: o is the handle that leaves this one and i
 * the handle that arrives at the next. The last keyframe starts no stretch and can do without
 * them.
 */
interface Keyframe {
  t: number;
  s: number[];
  o?: { x: number[]; y: number[] };
  i?: { x: number[]; y: number[] };
}
/**
 * With a at 0, k is the value itself, a number or a list; with a at 1 it is a list of keyframes.
 */
interface Property {
  a: 0 | 1;
  k: unknown;
}
/**
 * A parent is named by its ind within the same composition, a refId by the id of an asset of the
 * document.
 */
interface Layer {
  nm: string;
  ind: number;
  parent?: number;
  refId?: string;
  ks: Record<string, Property>;
  shapes?: { ty: string; e: Property }[];
}

/**
 * Puts the layers of nested compositions before those of the top level, so a search by name
 * reaches both.
 */
const layersOf = (name: LottieName): Layer[] => {
  const { assets = [], layers = [] } = getAnimation(name) ?? {};
  return [...(assets as { layers: Layer[] }[]).flatMap((asset) => asset.layers), ...(layers as Layer[])];
};

/** The value that a player shows, by the definition of the easing curves. */
const valueAt = ({ a, k }: Property, frame: number): number[] => {
  if (a === 0) return [k].flat() as number[];
  const keyframes = k as Keyframe[];
  // Before the first keyframe this is 0, and the first value is returned. Past the last it is -1,
  // so there is no `to` and the last value holds. With keyframes at 3.024, 28.596 and 67.2, frame
  // 28.596 gives 2, and the value of the second keyframe is returned exactly.
  const next = keyframes.findIndex(({ t }) => t > frame);
  const [from, to] = [keyframes[next === -1 ? keyframes.length - 1 : Math.max(next - 1, 0)], keyframes[next]];
  if (!from || !to || frame <= from.t) return from?.s ?? [];
  // A cubic Bézier from 0 to 1, with time on x and progress on y. Without handles both axes are
  // the same curve, which amounts to even movement.
  const curve = (axis: 'x' | 'y', u: number) =>
    3 * u * (1 - u) ** 2 * (from.o?.[axis][0] ?? 0) + 3 * u ** 2 * (1 - u) * (from.i?.[axis][0] ?? 0) + u ** 3;
  // Halves the range until x matches the share of time gone by; 40 halvings leave an error of
  // about 1e-12. This relies on x rising steadily, as it does for handles between 0 and 1.
  let [low, high] = [0, 1];
  for (let step = 0; step < 40; step += 1) {
    const middle = (low + high) / 2;
    if (curve('x', middle) < (frame - from.t) / (to.t - from.t)) low = middle;
    else high = middle;
  }
  return from.s.map((start, index) => start + ((to.s[index] ?? 0) - start) * curve('y', low));
};

it('has a document for each name, as long and as large as its screens expect, with its layers in the brand colour', () => {
  const facts = Object.keys(LottieImages).map((name) => {
    const document = getAnimation(name);
    return [name, document?.nm, document?.w, document?.h, document?.op];
  });
  // The order of the rows counts: it follows the keys of LottieImages, so a new name needs its row
  // at the same place.
  expect(facts).toEqual([
    ['BotTyping', 'BotTyping', 300, 204, 130],
    ['Done', 'Done', 170, 170, 77],
    ['EmailSent', 'Layout/Illustration/email-sent', 300, 204, 300],
    ['EnjoyInformalLearning', 'Layout/Illustration/onboarding', 300, 204, 86],
    ['LoadingSpinner', 'LoadingSpinner', 64, 64, 84],
    ['PlaneMode', 'Layout/Illustration/plane-mode', 300, 204, 129.2],
    ['PlatformUrl', 'Layout/Illustration/platform-url', 390, 265, 99.2],
    ['UrlNotFound', 'Layout/Illustration/url-not-found', 300, 204, 141.2],
    ['Voice', 'Voice', 300, 204, 110],
    ['WellDone', 'Layout/Illustration/well-done', 300, 204, 149.6],
    ['MobileWorkInProgress', 'Layout/Illustration/mobile-work-in-progress', 300, 204, 119],
  ]);
  // Every plain object inherits toString, so a lookup that went beyond own keys would find a
  // function here.
  expect(getAnimation('toString')).toBeUndefined();
  const branded = (['Done', 'EmailSent', 'MobileWorkInProgress'] as const).map(
    (name) => layersOf(name).filter(({ nm }) => nm === BRAND_LAYER).length,
  );
  expect(branded).toEqual([2, 4, 2]);
});

it.each<[LottieName, string, string, [frame: number, value: number[]][]]>([
  [
    'EmailSent',
    'Paper - Null',
    'p',
    [
      [0, [15.35, -35.87]],
      [37.2, [15.35, 42.75]],
      [300, [15.35, 26.75]],
    ],
  ],
  [
    'EmailSent',
    'Paper',
    'o',
    [
      [0, [0]],
      [48, [100]],
    ],
  ],
  [
    'EmailSent',
    'Right - Null',
    'r',
    [
      [0, [0]],
      [45.6, [3]],
      [91.8, [-3]],
      [300, [0]],
    ],
  ],
  [
    'Done',
    '#Thick - Null',
    's',
    [
      [3, [100, 100]],
      [28.596, [120, 120]],
      [77, [100, 100]],
    ],
  ],
  [
    'WellDone',
    'head/woman/05 - Null',
    'r',
    [
      [16, [0]],
      [29.4, [-5.08]],
      [42, [-6]],
      [54.3, [-0.92]],
      [149.6, [0]],
    ],
  ],
  [
    'WellDone',
    'object/grey/plant/05 - Null',
    'r',
    [
      [30.3, [5.08]],
      [44.4, [6]],
      [69, [0.92]],
      [93.6, [0]],
    ],
  ],
  [
    'UrlNotFound',
    'Components/element/grey/403',
    'o',
    [
      [0.6, [0]],
      [48.6, [100]],
    ],
  ],
  [
    'UrlNotFound',
    'Components/object/color/search-03 - Null',
    'p',
    [
      [4.8, [190.51, 43.95]],
      [141.2, [190.51, 21]],
    ],
  ],
  [
    'UrlNotFound',
    'Head - Null',
    'p',
    [
      [0, [104.51, 79.83]],
      [42.6, [104.51, 80.83]],
      [60.6, [104.51, 79.83]],
    ],
  ],
  [
    'PlatformUrl',
    'head/woman/07 - Null',
    'r',
    [
      [0, [5]],
      [14.4, [-1.77]],
      [28.8, [-3]],
      [44.1, [3.77]],
      [99.2, [5]],
    ],
  ],
])('%s moves "%s" (%s) as drawn up', (name, layerName, property, values) => {
  // Names are not unique: in EmailSent an object and a drawing inside it are both called Paper.
  // Asking for an animated property picks the one that moves.
  const layer = layersOf(name).find(({ nm, ks }) => nm === layerName && ks[property]?.a);
  const seen = values.map(([frame]) => [
    frame,
    layer?.ks[property] && valueAt(layer.ks[property], frame).map((value) => Math.round(value * 100) / 100),
  ]);
  expect(seen).toEqual(values);
});

it('links every layer to one of its own composition', () => {
  for (const name of Object.values(LottieImages)) {
    const { assets = [], layers = [] } = getAnimation(name) ?? {};
    const compositions = assets as { id: string; layers: Layer[] }[];
    // Each composition is checked by itself, since an ind of the same number elsewhere would not
    // make a valid parent.
    for (const composition of [...compositions.map((one) => one.layers), layers as Layer[]]) {
      for (const { parent, refId } of composition) {
        if (parent !== undefined) expect(composition.map(({ ind }) => ind)).toContain(parent);
        if (refId !== undefined) expect(compositions.map(({ id }) => id)).toContain(refId);
      }
    }
  }
});

it('reads SVG paths: relative and absolute points, several outlines, curves with handles', () => {
  // After z the pen is back at 10,10, so l2,2 opens a second outline from there to 12,12. Handles
  // are relative to their own point: the curve's second control point 2,1 becomes 0,-1 seen from
  // its end at 2,2.
  expect(outline('M10,10h5v-5zl2,2M0,0C1,0 2,1 2,2')).toEqual([
    {
      ty: 'sh',
      ks: {
        a: 0,
        k: {
          c: true,
          v: [
            [10, 10],
            [15, 10],
            [15, 5],
          ],
          i: [
            [0, 0],
            [0, 0],
            [0, 0],
          ],
          o: [
            [0, 0],
            [0, 0],
            [0, 0],
          ],
        },
      },
    },
    {
      ty: 'sh',
      ks: {
        a: 0,
        k: {
          c: false,
          v: [
            [10, 10],
            [12, 12],
          ],
          i: [
            [0, 0],
            [0, 0],
          ],
          o: [
            [0, 0],
            [0, 0],
          ],
        },
      },
    },
    {
      ty: 'sh',
      ks: {
        a: 0,
        k: {
          c: false,
          v: [
            [0, 0],
            [2, 2],
          ],
          i: [
            [0, 0],
            [0, -1],
          ],
          o: [
            [1, 0],
            [0, 0],
          ],
        },
      },
    },
  ]);
});
