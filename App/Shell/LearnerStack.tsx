// Phones have all screens in their bundle, and each module runs when it is first used.
export { MyStackNavigation as LearnerStack } from './MyStackNavigation';

/** Something to wait for only where the signed-in learner's screens have yet to be fetched. */
export const loadLearnerStack = (): Promise<void> | undefined => undefined;
