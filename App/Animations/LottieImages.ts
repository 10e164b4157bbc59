import type { AnimationDocument } from './AnimationDocument';
import { makeBotTyping } from './BotTyping';
import { makeDone } from './Done';
import { makeEmailSent } from './EmailSent';
import { makeEnjoyInformalLearning } from './EnjoyInformalLearning';
import { makeLoadingSpinner } from './LoadingSpinner';
import { makeMobileWorkInProgress } from './MobileWorkInProgress';
import { makePlaneMode } from './PlaneMode';
import { makePlatformUrl } from './PlatformUrl';
import { makeUrlNotFound } from './UrlNotFound';
import { makeVoice } from './Voice';
import { makeWellDone } from './WellDone';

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
  Done: makeDone,
  EmailSent: makeEmailSent,
  EnjoyInformalLearning: makeEnjoyInformalLearning,
  LoadingSpinner: makeLoadingSpinner,
  MobileWorkInProgress: makeMobileWorkInProgress,
  PlaneMode: makePlaneMode,
  PlatformUrl: makePlatformUrl,
  UrlNotFound: makeUrlNotFound,
  Voice: makeVoice,
  WellDone: makeWellDone,
};

/** The document of a name, made when it is first played; nothing when there is none. */
export const getAnimation = (name: string): AnimationDocument | undefined => (Object.hasOwn(documents, name) ? documents[name]?.() : undefined);
