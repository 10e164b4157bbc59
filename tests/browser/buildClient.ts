import { buildClient } from '../../scripts/lib/client.mjs';

/** All journeys share one build; an unchanged client is not built again. */
export default buildClient;
