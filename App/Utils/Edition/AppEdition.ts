import { RemoteConfig } from 'App/Platform/RemoteConfig';

const isRebranded = () => RemoteConfig.get('REBRANDED_PLATFORM');

/** Which edition runs. Remote configuration decides, so ask anew each time. */
export const AppEdition = {
  /** Built for one customer. */
  isRebranded,
  /** ... whose learners name their platform. */
  isOpenDomainRebranded: () => isRebranded() && !RemoteConfig.get('API_URL'),
  /** ... with its platform built in. */
  isFixedDomainRebranded: () => isRebranded() && Boolean(RemoteConfig.get('API_URL')),
  /** Learners name their company instead of an address. */
  isOEM: () => !isRebranded() && RemoteConfig.get('OEM_ENABLED'),
  /** The edition for mainland China. */
  isMivoraInChina: () => !isRebranded() && RemoteConfig.get('APP_IN_CHINA_ENABLED'),
  isMivoraApp: () => !isRebranded() && !RemoteConfig.get('OEM_ENABLED') && !RemoteConfig.get('APP_IN_CHINA_ENABLED'),
};
