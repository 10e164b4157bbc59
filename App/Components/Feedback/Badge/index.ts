export { BadgeIcon } from './BadgeIcon';
export { BadgeStatus } from './BadgeStatus';
export { getMarkName, toBadgeIcon, toBadgeStatus, toChecklistBadge, toTaskListBadge } from './badges';
export type { StatusBadge } from './badges';
