import { useState } from 'react';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { serviceCall } from 'App/Store/AppConfig/configurationService';

import { Action, HostSwitch, Input, Result, Section } from './controls';
import type { DevelopmentHost } from './useDevelopmentHost';
import { useServiceResult } from './useServiceResult';

const getByAliasDomain = serviceCall(ConfigurationServiceApi.getCustomSettingsByAliasDomain);
const getByOriginalDomain = serviceCall(ConfigurationServiceApi.getCustomSettingsByOriginalDomain);

export const CustomSettingsView = ({ host }: { host: DevelopmentHost }) => {
  const { result, loading, send, withResponse } = useServiceResult();
  const [alias, setAlias] = useState('');
  const [fallback, setFallback] = useState('');
  const [original, setOriginal] = useState('');

  return (
    <Section title="Custom Settings">
      <TypographyText typography="title_05">Subsection 1</TypographyText>
      <Input label="Type the alias_domain here" text={alias} onChangeText={setAlias} />
      <Input label="Type the fallback_domain here" text={fallback} onChangeText={setFallback} />
      <Action
        label="get by alias_domain"
        loading={loading}
        onPress={() => send(getByAliasDomain({ aliasDomain: alias, fallbackDomain: fallback }, withResponse))}
      />
      <Input label="Type the original_domain here" text={original} onChangeText={setOriginal} />
      <Action
        label="get all custom_settings by original_domain"
        loading={loading}
        onPress={() => send(getByOriginalDomain({ originalDomain: original }, withResponse))}
      />
      <HostSwitch host={host} />
      <Result title="Subsection 2 - Result" result={result} host={host} />
    </Section>
  );
};
