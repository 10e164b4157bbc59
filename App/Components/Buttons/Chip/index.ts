export { Chip } from './Chip';
export { ChipList } from './ChipList';
