import type { AnimationDocument } from 'App/Animations/scene';

/** What the two kinds of parts that matter here are known by: layers have shapes, shapes a type. */
interface Part {
  nm?: string;
  shapes?: readonly object[];
  ty?: number | string;
}

/** A copy of a tree in which `change` may replace any part. */
const copy = <Tree>(tree: Tree, change: (part: Part) => object): Tree =>
  JSON.parse(
    JSON.stringify(tree, (_, part: unknown) => (typeof part === 'object' && part !== null ? change(part) : part)),
  ) as Tree;

/** From "#rrggbb" to channels between 0 and 1, as the documents have them. */
const toChannels = (color: string) => [...[1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255), 1];

/** A copy of the document whose layers of certain names, at any depth, have the colour ("#rrggbb") that goes with the name. */
export const recolour = (document: AnimationDocument, colors: Partial<Record<string, string>>): AnimationDocument =>
  copy(document, (layer) => {
    const color = layer.nm && colors[layer.nm];
    if (!color || !layer.shapes) return layer;
    // "fl" is a fill, "st" a stroke.
    const paint = (shape: Part) =>
      shape.ty === 'fl' || shape.ty === 'st' ? { ...shape, c: { a: 0, k: toChannels(color) } } : shape;
    return { ...layer, shapes: copy(layer.shapes, paint) };
  });
