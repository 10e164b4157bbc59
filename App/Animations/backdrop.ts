import { BRAND_COLOR, BRAND_LAYER, fill, group, type Layer } from './pieces';
import { PEBBLE } from './scenery';

export const backdrop: Layer = { name: BRAND_LAYER, shapes: [group([PEBBLE, fill(BRAND_COLOR, 12)])] };
