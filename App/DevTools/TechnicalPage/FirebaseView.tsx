import { useState } from 'react';

import { TypographyText } from 'App/Components/Text/TypographyText';
import {
  createFilter,
  deleteFilter,
  getAllFilters,
  getFilterByUrlDomain,
  initializeFilterCollection,
} from 'App/Store/AppConfig/actions';

import { Action, HostSwitch, Input, Result, Section } from './controls';
import type { DevelopmentHost } from './useDevelopmentHost';
import { useServiceResult } from './useServiceResult';

/** The service's collection of filters that a platform doesn't want. */
export const FirebaseView = ({ host }: { host: DevelopmentHost }) => {
  const { result, loading, send, withResponse, withoutResponse } = useServiceResult();
  const [domain, setDomain] = useState('');
  const [filters, setFilters] = useState('');
  const domainInput = <Input label="Type the url_domain here" text={domain} onChangeText={setDomain} />;
  const create = () => send(createFilter(domain, filters.replace(/\s/g, '').split(','), withoutResponse));

  return (
    <Section title="Firebase">
      <TypographyText typography="title_05">Subsection 1</TypographyText>
      <Action label="Initialize" loading={loading} onPress={() => send(initializeFilterCollection(withoutResponse))} />
      {domainInput}
      <Input label="Type unwanted_filters here, separated by , (comma)" text={filters} onChangeText={setFilters} />
      <Action label="Create" loading={loading} onPress={create} />
      {domainInput}
      <Action label="Read" loading={loading} onPress={() => send(getFilterByUrlDomain(domain, withResponse))} />
      <Action label="Read all" loading={loading} onPress={() => send(getAllFilters(withResponse))} />
      {domainInput}
      <Action label="Delete" loading={loading} onPress={() => send(deleteFilter(domain, withoutResponse))} />
      <HostSwitch host={host} />
      <Result title="Subsection 2 - Result" result={result} host={host} />
    </Section>
  );
};
