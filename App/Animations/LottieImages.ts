import type { AnimationDocument } from './AnimationDocument';
import { makeBotTyping } from './BotTyping';
import { makeLoadingSpinner } from './LoadingSpinner';
import { makeVoice } from './Voice';

export type { AnimationDocument } from './AnimationDocument';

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
