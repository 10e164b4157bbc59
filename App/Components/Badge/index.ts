export { BadgeIcon } from './BadgeIcon';
export type { BadgeIconProps } from './BadgeIcon';
export { BadgeStatus } from './BadgeStatus';
export type { BadgeStatusProps } from './BadgeStatus';
export { toBadgeIcon, toBadgeStatus, toChecklistBadge, toTaskListBadge } from './badges';
export type { IconBadge, StatusBadge } from './badges';
export type { BadgeTheme } from './looks';
export { TaskListTypes } from './TaskListTypes';
