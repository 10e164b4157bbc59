import { useRef } from 'react';

import { getCoordinates } from 'App/Api/GeocodingApi';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { useRequest } from 'App/Requests/useRequest';
import { serviceCall } from 'App/Store/AppConfig/configurationService';
import { ChinaReducerSelectors } from 'App/Store/China/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { type MapPlace, openMapApp } from 'App/Utils/Device/MapApps';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { EMAIL_REGEX } from 'App/Utils/Urls/Regexes';

/** The ways to a venue and to its people. */
export const useVenueActions = () => {
  const showNotice = useNotice();
  const sheet = useActionSheetContext();
  const isUserInChina = useAppSelector(ChinaReducerSelectors.isUserInChina);
  const [findPlace] = useRequest(serviceCall(getCoordinates));
  const places = useRef(new Map<string, MapPlace>());

  const onNoApp = () => showNotice({ content: 'No compatible app installed' });
  const onError = () => showNotice({ content: 'Invalid location address' });
  const onPressOpenLocation = (address: string) => {
    const show = (coordinates: MapPlace) => {
      places.current.set(address, coordinates);
      void openMapApp({ ...sheet, coordinates, address, onNoApp });
    };
    const known = places.current.get(address);
    if (known) show(known);
    else findPlace({ address }, { onSuccess: show, onError });
  };

  return {
    /** The service that finds places is out of reach from mainland China. */
    openLocationDisabled: isUserInChina,
    onPressOpenLocation,
    onPressOpenCall: (telephone: string) => void openExternalLink(`tel:${telephone}`),
    onPressSendEmail: (email: string) => void (EMAIL_REGEX.test(email) && openExternalLink(`mailto:${email}`)),
  };
};

export type VenueActions = ReturnType<typeof useVenueActions>;
