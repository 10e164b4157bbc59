import type { LoItem, LaunchParams } from 'App/Mappers/LearningObject/records';

const LONG_VIDEO_SECONDS = 150;
const CREDITS_SECONDS = 15;

/** Whether a video counts as seen: nine tenths of a short one, a long one up to its closing credits. */
export const isWatched = (position: number, duration = 0): boolean => {
  if (!duration) return false;
  const length = Math.trunc(duration);
  return Math.trunc(position) >= (length <= LONG_VIDEO_SECONDS ? Math.trunc(length * 0.9) : length - CREDITS_SECONDS);
};

/** The device's own record is newer than the platform's. */
export const getBookmark = ({ currentTrackingItem }: LoItem, launchParams: LaunchParams | undefined): number =>
  (currentTrackingItem ? currentTrackingItem.tracks.bookmark : launchParams?.bookmark) ?? 0;
