/** What an animation's player needs to know; the rest is the player's own business. */
export interface AnimationDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  assets: readonly object[];
  layers: readonly object[];
  markers?: readonly object[];
}
