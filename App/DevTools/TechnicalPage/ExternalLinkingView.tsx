import { useState } from 'react';

import { getCoordinates } from 'App/Api/GeocodingApi';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { useSend } from 'App/Requests/useSend';
import { serviceCall } from 'App/Store/AppConfig/configurationService';
import { type MapPlace, openMapApp } from 'App/Utils/Device/MapApps';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { EMAIL_REGEX } from 'App/Utils/Urls/Regexes';

import { Action, Input, Section } from './controls';

const warn = (message: string) => SystemAlert.show({ title: 'Attention', message, buttons: [{ text: 'OK' }] });
const onNoApp = () => warn('No compatible app installed');

/** The device's apps for mail, maps and calls. */
export const ExternalLinkingView = () => {
  const send = useSend();
  const sheet = useActionSheetContext();
  const [isSearching, setIsSearching] = useState(false);
  const [email, setEmail] = useState('');
  const [location, setLocation] = useState('');
  const [phone, setPhone] = useState('');

  const sendEmail = () =>
    EMAIL_REGEX.test(email) ? void openExternalLink(`mailto:${email}`) : warn('Invalid email address');
  const call = () => (phone ? void openExternalLink(`tel:${phone}`) : warn('Invalid phone number'));

  const openMaps = (coordinates: MapPlace) => void openMapApp({ ...sheet, coordinates, address: location, onNoApp });
  const navigate = () => {
    if (!location) return warn('Invalid location');
    setIsSearching(true);
    send(serviceCall(getCoordinates)({ address: location }, { onSuccess: openMaps }), {
      onOutcome(hasSucceeded) {
        setIsSearching(false);
        if (!hasSucceeded) warn('Invalid address');
      },
    });
  };

  return (
    <Section title="External Linking">
      <Input label="email address" keyboardType="email-address" text={email} onChangeText={setEmail} />
      <Action label="Send email" onPress={sendEmail} />
      <Input label="location" autoCapitalize="sentences" text={location} onChangeText={setLocation} />
      <Action label="Navigate" loading={isSearching} onPress={navigate} />
      <Input label="phone number" keyboardType="phone-pad" text={phone} onChangeText={setPhone} />
      <Action label="Call" onPress={call} />
    </Section>
  );
};
