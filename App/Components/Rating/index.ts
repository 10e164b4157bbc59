export { Rating } from './Rating';
export type { RatingProps } from './Rating';
export { Stars } from './Stars';
export type { StarsProps } from './Stars';
