import { escapeText, html, Refusal, Reply, toPlatformTime } from '../answers';
import { anyone } from '../routing';
import { configurationData, developmentConfigurationData } from './data';

/** The service runs twice, for production and for development, each with data of its own. */
const serviceRoutes = (prefix: string, serviceData: typeof configurationData) => [
  anyone.get(`${prefix}/customSettings`, ({ data, query }) => {
    const { customSettings } = data(serviceData);
    const original = query.get('original_domain');
    if (original) return { customSettings: customSettings.filter((settings) => settings.original_domain === original) };
    const byAlias = customSettings.find(({ domain }) => domain === query.get('alias_domain'));
    const byOriginal = customSettings.find((settings) => settings.original_domain === query.get('fallback_domain'));
    return { customSettings: byAlias ?? byOriginal ?? {} };
  }),

  anyone.get(`${prefix}/applicationVersion`, ({ data }) => data(serviceData).appVersion),

  anyone.get(`${prefix}/webinarTools`, ({ data, query }) => {
    const tool = data(serviceData).webinarTools[query.get('webinarToolId') ?? ''];
    if (!tool) throw new Refusal(404, 'Unknown webinar tool');
    return { webinar_tool: tool };
  }),

  // What holds no word is no address.
  anyone.get(`${prefix}/geocode`, ({ query }) =>
    /\p{L}{3}/u.test(query.get('address') ?? '')
      ? { status: 'OK', latitude: 45.4642, longitude: 9.19, place_id: 'sandbox-place' }
      : { status: 'ZERO_RESULTS', error_message: 'No such address' },
  ),

  anyone.get(`${prefix}/filter`, () => ({ success: true })),

  anyone.get(`${prefix}/filters`, ({ data }) => ({ filters: data(serviceData).filters })),

  anyone.get(`${prefix}/filterBy`, ({ data, query }) => {
    const filter = data(serviceData).filters.find(({ url_domain: domain }) => domain === query.get('url_domain'));
    if (!filter) throw new Refusal(404, 'No filter for this domain');
    return { filter };
  }),

  anyone.post<{ url_domain: string; unwanted_filters: string[] }>(`${prefix}/filter`, ({ body, data }) => {
    const { filters } = data(serviceData);
    const createdAt = toPlatformTime(Date.now());
    filters.push({ ...body, active: true, init_data: createdAt, create_at: createdAt });
    return { success: true };
  }),

  anyone.delete<{ url_domain: string }>(`${prefix}/filter`, ({ body, data }) => {
    const { filters } = data(serviceData);
    const index = filters.findIndex(({ url_domain: domain }) => domain === body.url_domain);
    if (index < 0) throw new Refusal(404, 'No filter for this domain');
    filters.splice(index, 1);
    return { success: true };
  }),

  anyone.get(`${prefix}/apidoc/`, () =>
    html(
      `<!doctype html><title>Configuration service</title><h1>The calls under ${prefix}</h1><p>applicationVersion, customSettings, filter, filterBy, filters, geocode, webinarTools</p>`,
    ),
  ),
];

export const configurationRoutes = [
  anyone.get('/remote-config.json', ({ data }) => data(configurationData).remoteConfig),

  ...serviceRoutes('/configuration-service', configurationData),
  ...serviceRoutes('/configuration-service-dev', developmentConfigurationData),

  /** Stands in for the public service that shows office documents. */
  anyone.get('/office-viewer/op/embed.aspx', ({ query }) =>
    html(
      `<!doctype html><title>Document viewer</title><h1>Document viewer</h1><p>${escapeText(query.get('src') ?? '')}</p>`,
    ),
  ),

  /** Stands in for the public service that tells a device's country. */
  anyone.get(
    '/country-service/self',
    ({ data }) => new Reply(`1;${data(configurationData).countryCode};;`, 'text/plain'),
  ),
];
