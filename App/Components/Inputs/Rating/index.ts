export { Rating } from './Rating';
export { Stars } from './Stars';
