import type { VideoProgress } from 'App/Platform/VideoPlayer';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { VIDEO_DESCRIPTION_LENGTH } from 'App/Utils/Constants/sizes';

export const formatTime = (seconds: number | undefined): string => {
  if (!seconds) return '--:--';
  const whole = Math.trunc(seconds);
  const parts = [Math.trunc(whole / 3600), Math.trunc(whole / 60) % 60, whole % 60];
  return (parts[0] ? parts : parts.slice(1)).map((part) => String(part).padStart(2, '0')).join(':');
};

export const toVideoDescription = (html = ''): string => {
  const text = toPlainText(html);
  return text.length > VIDEO_DESCRIPTION_LENGTH ? `${text.slice(0, VIDEO_DESCRIPTION_LENGTH)}...` : text;
};

/** A bookmark at the end or beyond it would end the video, and complete it, before a picture has shown. */
export const toStartPosition = ({ currentPosition, duration }: VideoProgress): number =>
  duration && currentPosition >= Math.trunc(duration) ? 0 : currentPosition;

/** Whether the video has gone further than it can have played in that time. */
export const isJumpAhead = (secondsPlayed: number, millisecondsPassed: number): boolean =>
  secondsPlayed > millisecondsPassed / 1000 + 3;

/** The platform's modes: "0" never, "1" always, "2" once the video is completed. */
export const getSeekModeOffline = (seekMode: string | undefined, status: string): boolean => {
  if (!status) return true;
  return seekMode === '2' ? status === 'completed' : seekMode !== '0';
};
