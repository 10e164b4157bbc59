import { FRAME_RATE, still, transform, type Placement } from './pieces';

/** What a player gets. Only the player looks into assets and layers. */
export interface AnimationDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  ddd: number;
  assets: object[];
  layers: object[];
  markers: object[];
}

/** A document that begins where the whole one ends. */
export const toLastPicture = (document: AnimationDocument): AnimationDocument => ({
  ...document,
  ip: Math.floor(document.op) - 1,
});

/** Layers of these names are painted anew when they are played, so that a scene suits the platform's colours. */
export const BRAND_LAYER = 'color_illustration_primary';
export const INK_LAYER = 'ink';
export const GROUND_LAYER = 'ground';

export const BRAND_COLOR = '#0068d9';
export const INK = '#2b3550';

/** One layer of paint. */
export interface Drawing {
  name: string;
  placement: Placement;
  shapes: readonly object[];
}

/** Things that move as one; the first is in front. */
export interface SceneObject {
  name: string;
  placement: Placement;
  contents: readonly (Drawing | SceneObject)[];
  /** The object shows only inside these filled shapes. */
  clip?: readonly object[];
}

export type SceneItem = Drawing | SceneObject;

/** Where a thing stands in what holds it. */
export const at = (x: number, y: number, rest: Placement = {}): Placement => ({ position: still([x, y]), ...rest });

/** Stands at `x`, `y` and turns about that point; `anchor` is the same point in the thing's own space. */
export const hinged = (
  anchor: readonly [number, number],
  [x, y]: readonly [number, number],
  rotation: Placement['rotation'],
): Placement => at(x, y, { anchor: still(anchor), rotation });

export const object = (
  name: string,
  placement: Placement,
  contents: readonly SceneItem[],
  clip?: readonly object[],
): SceneObject => ({ name, placement, contents, clip });
export const drawing = (name: string, placement: Placement, ...shapes: readonly object[]): Drawing => ({
  name,
  placement,
  shapes,
});
/** Takes the platform's illustration colour. */
export const branded = (placement: Placement, ...shapes: readonly object[]): Drawing =>
  drawing(BRAND_LAYER, placement, ...shapes);
/** Dark, and lighter where the screen is dark itself. */
export const inked = (placement: Placement, ...shapes: readonly object[]): Drawing =>
  drawing(INK_LAYER, placement, ...shapes);

interface SceneLayer {
  nm: string;
  ind: number;
  [field: string]: unknown;
}

interface Holder {
  name: string;
  placement: Placement;
}

/**
 * Makes the document of a scene. Every thing gets an empty layer that places it, and its paint hangs from that layer.
 * Position, size and turn pass on from layer to layer, opacity and clipping don't: an object that has one of them
 * becomes a composition of its own.
 */
export const scene = (
  name: string,
  [w, h]: readonly [number, number],
  frames: number,
  contents: readonly SceneItem[],
): AnimationDocument => {
  const assets: { id: string; nm: string; fr: number; layers: readonly SceneLayer[] }[] = [];
  let lastIndex = 0;

  const makeLayer = (ty: 0 | 3 | 4, nm: string, placement: Placement, parent?: number): SceneLayer => {
    lastIndex += 1;
    return {
      ty,
      nm,
      ind: lastIndex,
      parent,
      ks: transform(placement),
      ip: 0,
      op: frames + 1,
      st: 0,
      sr: 1,
      bm: 0,
      ao: 0,
      ddd: 0,
      hd: false,
    };
  };
  const makePlace = ({ name: thing, placement }: Holder, parent?: number) =>
    makeLayer(3, `${thing} - Null`, placement, parent);
  const makeWindow = (nm: string, refId: string, placement: Placement = {}): SceneLayer => ({
    ...makeLayer(0, nm, placement),
    refId,
    w,
    h,
  });

  const addComposition = (
    kind: 'GROUP' | 'FRAME',
    layers: readonly SceneLayer[],
    places: readonly SceneLayer[] = [],
  ): string => {
    const id = `${kind.toLowerCase()}-${assets.length + 1}`;
    assets.push({
      id,
      nm: `[${kind}] ${layers.map(({ nm }) => nm).join(' / ')}`,
      fr: FRAME_RATE,
      layers: [...places, ...layers],
    });
    return id;
  };

  const toLayers = (item: SceneItem, holders: readonly Holder[], parent?: number): SceneLayer[] => {
    const place = makePlace(item, parent);
    if ('shapes' in item)
      return [
        place,
        { ...makeLayer(4, item.name, { opacity: item.placement.opacity }, place.ind), shapes: item.shapes },
      ];
    const inside = [...holders, item];
    if (!item.clip && !item.placement.opacity)
      return [place, ...item.contents.flatMap((one) => toLayers(one, inside, place.ind))];
    const window = makeWindow(item.name, addGroup(item.contents, inside), { opacity: item.placement.opacity });
    if (!item.clip) return [place, window];
    const mask = { ...makeLayer(4, `${item.name} - Mask`, {}, place.ind), shapes: item.clip, td: 1 };
    return [place, mask, { ...window, tt: 1 }];
  };

  /** A composition stands on the canvas, so the places of all that holds it are repeated in it. */
  const addGroup = (items: readonly SceneItem[], holders: readonly Holder[]): string => {
    const places: SceneLayer[] = [];
    for (const holder of holders) places.push(makePlace(holder, places.at(-1)?.ind));
    const parent = places.at(-1)?.ind;
    return addComposition(
      'GROUP',
      items.flatMap((item) => toLayers(item, holders, parent)),
      places,
    );
  };

  const frame = { name, placement: {} };
  const frameId = addComposition('FRAME', [makePlace(frame), makeWindow(name, addGroup(contents, []))]);
  return {
    v: '5.9.6',
    fr: FRAME_RATE,
    ip: 0,
    op: frames,
    w,
    h,
    nm: name,
    ddd: 0,
    assets,
    layers: [makeWindow(name, frameId)],
    markers: [],
  };
};
