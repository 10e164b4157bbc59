import { makeBotTyping } from './BotTyping';
import { makeLoadingSpinner } from './LoadingSpinner';
import { makeVoice } from './Voice';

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

/** Names of the built-in animations. */
export const LottieImages = {
  BotTyping: 'BotTyping',
  Done: 'Done',
  EmailSent: 'EmailSent',
  EnjoyInformalLearning: 'EnjoyInformalLearning',
  LoadingSpinner: 'LoadingSpinner',
  PlaneMode: 'PlaneMode',
  PlatformUrl: 'PlatformUrl',
  UrlNotFound: 'UrlNotFound',
  Voice: 'Voice',
  WellDone: 'WellDone',
  MobileWorkInProgress: 'MobileWorkInProgress',
} as const;

export type LottieName = keyof typeof LottieImages;

const documents: Partial<Record<string, () => AnimationDocument>> = {
  BotTyping: makeBotTyping,
  LoadingSpinner: makeLoadingSpinner,
  Voice: makeVoice,
};

/** The document of a name, made when it is first played; nothing when there is none. */
export const getAnimation = (name: string): AnimationDocument | undefined => (Object.hasOwn(documents, name) ? documents[name]?.() : undefined);
