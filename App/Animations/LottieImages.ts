import type { AnimationDocument } from './AnimationDocument';
import { makeBotTyping } from './BotTyping';
import { DoneAnimation } from './DoneAnimation';
import { EmailSentAnimation } from './EmailSentAnimation';
import { makeLoadingSpinner } from './LoadingSpinner';
import { MobileWorkInProgressAnimation } from './MobileWorkInProgressAnimation';
import { OnboardingAnimation } from './OnboardingAnimation';
import { PlaneModeAnimation } from './PlaneModeAnimation';
import { PlatformUrlAnimation } from './PlatformUrlAnimation';
import { UrlNotFoundAnimation } from './UrlNotFoundAnimation';
import { makeVoice } from './Voice';
import { WellDoneAnimation } from './WellDoneAnimation';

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

/** Called through functions, so that the module of an animation runs when the animation is first played. */
const documents: Partial<Record<string, () => AnimationDocument>> = {
  BotTyping: () => makeBotTyping(),
  Done: () => DoneAnimation(),
  EmailSent: () => EmailSentAnimation(),
  EnjoyInformalLearning: () => OnboardingAnimation(),
  LoadingSpinner: () => makeLoadingSpinner(),
  MobileWorkInProgress: () => MobileWorkInProgressAnimation(),
  PlaneMode: () => PlaneModeAnimation(),
  PlatformUrl: () => PlatformUrlAnimation(),
  UrlNotFound: () => UrlNotFoundAnimation(),
  Voice: () => makeVoice(),
  WellDone: () => WellDoneAnimation(),
};

/** The document of a name, made when it is first played; nothing when there is none. */
export const getAnimation = (name: string): AnimationDocument | undefined => (Object.hasOwn(documents, name) ? documents[name]?.() : undefined);
