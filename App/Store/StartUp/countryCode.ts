import { call, delay, put, race, select, type SagaGenerator } from 'typed-redux-saga';

import { getCountryByIp } from 'App/Api/CountryApi';
import { isCountryCode } from 'App/Mappers/Country/mappers';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { CN, DELTA_TIMESTAMP } from 'App/Utils/Constants/platform';
import { COUNTRY_CODE } from 'App/Utils/Constants/storageKeys';

import { getLocationFromIpUpdate } from '../China/actions';
import { ChinaReducerSelectors } from '../China/selectors';
import { logout } from '../Session/actions';

const TIMEOUT_MS = 10_000;

/** Mainland China has services of its own, so a session doesn't outlive a move into it or out of it. */
const isCountryChanged = (previous: string | undefined, next: string): boolean =>
  previous !== undefined && previous !== next && (previous === CN || next === CN);

/** Learns once a day in which country the device is. Whatever goes wrong, the known country stands. */
export function* getCountryCodeFromIp(): SagaGenerator<void> {
  const { countryCode, lastUpdate } = yield* select(ChinaReducerSelectors.getSlice);
  const now = Date.now();
  if (now - lastUpdate <= DELTA_TIMESTAMP * 1000) return;
  try {
    const { found } = yield* race({ found: call(getCountryByIp), isLate: delay(TIMEOUT_MS) });
    if (!isCountryCode(found)) return;
    KeyValueStorage.setItem(COUNTRY_CODE, found);
    yield* put(getLocationFromIpUpdate(found, now));
    if (isCountryChanged(countryCode, found)) yield* put(logout());
  } catch {
    // Asked again at the next start.
  }
}
