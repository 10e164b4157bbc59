import { appConfigTaskRows } from './AppConfig/sagas';
import { cdnTaskRows } from './Cdn/sagas';
import { mapsGeocodingTaskRows } from './MapsGeocoding/sagas';
import { networkTaskRows } from './Network/sagas';
import { sessionTaskRows } from './Session/sagas';
import { startUpTaskRows } from './StartUp/sagas';
import type { TaskRow } from './taskRow';

/** Every feature's task rows. Where one action stands in two rows, both tasks start, in this order. */
export const rootTaskTable: readonly TaskRow[] = [
  ...startUpTaskRows,
  ...appConfigTaskRows,
  ...cdnTaskRows,
  ...networkTaskRows,
  ...mapsGeocodingTaskRows,
  ...sessionTaskRows,
];
