import { cdnTaskRows } from './Cdn/sagas';
import { mapsGeocodingTaskRows } from './MapsGeocoding/sagas';
import { networkTaskRows } from './Network/sagas';
import type { TaskRow } from './taskRow';

/** Every feature's task rows. Where one action stands in two rows, both tasks start, in this order. */
export const rootTaskTable: readonly TaskRow[] = [...cdnTaskRows, ...mapsGeocodingTaskRows, ...networkTaskRows];
