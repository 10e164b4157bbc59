import { getOwn } from 'App/Utils/Basics/getOwn';

import { BotTypingAnimation } from './BotTypingAnimation';
import { DoneAnimation } from './DoneAnimation';
import { EmailSentAnimation } from './EmailSentAnimation';
import { LoadingSpinnerAnimation } from './LoadingSpinnerAnimation';
import { MobileWorkInProgressAnimation } from './MobileWorkInProgressAnimation';
import { OnboardingAnimation } from './OnboardingAnimation';
import { PlaneModeAnimation } from './PlaneModeAnimation';
import { PlatformUrlAnimation } from './PlatformUrlAnimation';
import type { AnimationDocument } from './scene';
import { UrlNotFoundAnimation } from './UrlNotFoundAnimation';
import { VoiceAnimation } from './VoiceAnimation';
import { WellDoneAnimation } from './WellDoneAnimation';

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
  BotTyping: () => BotTypingAnimation(),
  Done: () => DoneAnimation(),
  EmailSent: () => EmailSentAnimation(),
  EnjoyInformalLearning: () => OnboardingAnimation(),
  LoadingSpinner: () => LoadingSpinnerAnimation(),
  MobileWorkInProgress: () => MobileWorkInProgressAnimation(),
  PlaneMode: () => PlaneModeAnimation(),
  PlatformUrl: () => PlatformUrlAnimation(),
  UrlNotFound: () => UrlNotFoundAnimation(),
  Voice: () => VoiceAnimation(),
  WellDone: () => WellDoneAnimation(),
};

/** The document of a name, made when it is first played; nothing when there is none. */
export const getAnimation = (name: string): AnimationDocument | undefined => getOwn(documents, name)?.();
