import { useState } from 'react';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { serviceCall } from 'App/Store/AppConfig/configurationService';

import { Action, HostSwitch, Input, Result, Section } from './controls';
import type { DevelopmentHost } from './useDevelopmentHost';
import { useServiceResult } from './useServiceResult';

const initializeCollection = serviceCall(ConfigurationServiceApi.initializeCollection);
const createFilter = serviceCall(ConfigurationServiceApi.createFilter);
const getFilter = serviceCall(ConfigurationServiceApi.getFilterByUrlDomain);
const getAllFilters = serviceCall(ConfigurationServiceApi.getAllFilters);
const deleteFilter = serviceCall(ConfigurationServiceApi.deleteFilter);

/** The service's collection of filters that a platform doesn't want. */
export const FirebaseView = ({ host }: { host: DevelopmentHost }) => {
  const { result, loading, send, withResponse, withoutResponse } = useServiceResult();
  const [urlDomain, setUrlDomain] = useState('');
  const [filters, setFilters] = useState('');
  const domainInput = <Input label="Type the url_domain here" text={urlDomain} onChangeText={setUrlDomain} />;
  const create = () =>
    send(createFilter({ urlDomain, unwantedFilters: filters.replace(/\s/g, '').split(',') }, withoutResponse));

  return (
    <Section title="Firebase">
      <TypographyText typography="title_05">Subsection 1</TypographyText>
      <Action label="Initialize" loading={loading} onPress={() => send(initializeCollection({}, withoutResponse))} />
      {domainInput}
      <Input label="Type unwanted_filters here, separated by , (comma)" text={filters} onChangeText={setFilters} />
      <Action label="Create" loading={loading} onPress={create} />
      {domainInput}
      <Action label="Read" loading={loading} onPress={() => send(getFilter({ urlDomain }, withResponse))} />
      <Action label="Read all" loading={loading} onPress={() => send(getAllFilters({}, withResponse))} />
      {domainInput}
      <Action label="Delete" loading={loading} onPress={() => send(deleteFilter({ urlDomain }, withoutResponse))} />
      <HostSwitch host={host} />
      <Result title="Subsection 2 - Result" result={result} host={host} />
    </Section>
  );
};
