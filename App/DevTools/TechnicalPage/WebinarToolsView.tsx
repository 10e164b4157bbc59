import { useState } from 'react';

import { InputSelect, type SelectOption } from 'App/Components/Inputs/InputSelect';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { getWebinarTools } from 'App/Store/AppConfig/actions';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';

import { Action, HostSwitch, Result, Section } from './controls';
import type { DevelopmentHost } from './useDevelopmentHost';
import { useServiceResult } from './useServiceResult';

const FALLBACK_ADDRESS = 'https://duckduckgo.com';

const tools = ['Select Valid Webinar Tool', '2e2', 'meet', 'skymeeting', 'skype', 'zoom', 'zoommeeting', 'zoomwebinar'];
const options = tools.map((value, index) => ({ idOption: String(index), value, emptyOption: index === 0 }));

const onErrorOpenLink = () => SystemAlert.show({ title: 'Alert', message: 'Not valid URL', buttons: [{ text: 'OK' }] });

/** Where the service says that the app of a webinar tool is to be had. */
export const WebinarToolsView = ({ host }: { host: DevelopmentHost }) => {
  const { result, loading, send, showText } = useServiceResult();
  const [chosenId, setChosenId] = useState('0');

  const choose = ({ idOption, value }: SelectOption) => {
    setChosenId(idOption);
    send(
      getWebinarTools(value, {
        onSuccess: ({ appleUrl, androidUrl }) => showText((DeviceInfo.system === 'ios' ? appleUrl : androidUrl) ?? ''),
      }),
    );
  };
  const openStore = () => void openExternalLink(result.text || FALLBACK_ADDRESS, { onError: onErrorOpenLink });

  return (
    <Section title="Webinar Tools">
      <HostSwitch host={host} />
      <TypographyText typography="title_03" role="heading" aria-level={3}>
        Webinar Tools - Selection
      </TypographyText>
      <InputSelect required labelText="Webinar Tool" options={options} currentId={chosenId} onPressChoice={choose} />
      <Result title="Webinar Tools - Result" result={result} host={host} />
      <Action label="open app store" loading={loading} onPress={openStore} />
    </Section>
  );
};
