export { Chip } from './Chip';
export type { ChipProps } from './Chip';
export { ChipList } from './ChipList';
export type { ChipListEntry, ChipListProps } from './ChipList';
