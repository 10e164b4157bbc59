import { AppLinks } from 'App/Platform/AppLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { GlyphName } from 'App/Theme/Icons';

import { ActionType } from '../Overlays/ActionType';
import type { ActionSheetFunctions, ActionSheetItem } from '../Overlays/Overlays.types';
import { openExternalLink } from './SharingHelpers';

type MapApp = 'apple-maps' | 'google-maps' | 'sygic' | 'waze';

/** The part of a place that map apps need. */
export interface MapPlace {
  lat: number;
  lng: number;
  placeId: string;
}

interface MapAppFacts {
  name: string;
  icon: GlyphName;
  getPrefix: () => string;
  getLink: (place: MapPlace, encodedTitle: string) => string;
}

const isIos = () => DeviceInfo.system === 'ios';
const toPair = ({ lat, lng }: MapPlace) => `${lat},${lng}`;

const mapApps: Record<MapApp, MapAppFacts> = {
  'apple-maps': {
    name: 'Apple Maps',
    icon: 'applemaps',
    getPrefix: () => (isIos() ? 'http://maps.apple.com/' : 'applemaps://'),
    getLink: (place, title) => `?ll=${toPair(place)}&q=${title ? `${title}&address=${title}` : 'Location'}`,
  },
  'google-maps': {
    name: 'Google Maps',
    icon: 'googlemaps',
    getPrefix: () => (isIos() ? 'comgooglemaps://' : 'https://www.google.com/maps/search/'),
    getLink: (place) =>
      isIos()
        ? `?q=${toPair(place)}`
        : `?api=1&query=${toPair(place)}${place.placeId ? `&query_place_id=${place.placeId}` : ''}`,
  },
  sygic: {
    name: 'Sygic Maps',
    icon: 'sygic',
    getPrefix: () => 'com.sygic.aura://',
    getLink: ({ lat, lng }) => `coordinate|${lng}|${lat}|${isIos() ? 'drive' : 'show'}`,
  },
  waze: {
    name: 'Waze',
    icon: 'waze',
    getPrefix: () => (isIos() ? 'waze://' : 'https://waze.com/ul'),
    getLink: (place) => `?ll=${toPair(place)}&navigate=no${isIos() ? '' : '&z=10'}`,
  },
};
const mapAppNames: readonly MapApp[] = ['apple-maps', 'google-maps', 'sygic', 'waze'];

/** The map apps that the system can open. */
const getAvailableApps = async (): Promise<MapApp[]> => {
  const answers = await Promise.all(
    mapAppNames.map((app) => AppLinks.canOpen(mapApps[app].getPrefix()).catch(() => false)),
  );
  return mapAppNames.filter((_, index) => answers[index]);
};

const openMap = (lat: number, lng: number, app: MapApp, placeId: string, title: string): void => {
  const { getPrefix, getLink } = mapApps[app];
  void openExternalLink(getPrefix() + getLink({ lat, lng, placeId }, encodeURIComponent(title)));
};

/** An entry of the action sheet for each app. */
const getAvailableAppsData = (apps: MapApp[], { lat, lng, placeId }: MapPlace, locationText: string) =>
  apps.map((app, index): ActionSheetItem => ({
    id: `action::${index}`,
    type: ActionType.SIMPLE_ACTION,
    icon: mapApps[app].icon,
    title: mapApps[app].name,
    onPress: () => openMap(lat, lng, app, placeId, locationText),
  }));

interface MapRequest extends Pick<ActionSheetFunctions, 'openActionSheet'> {
  coordinates: MapPlace;
  address: string;
  onNoApp: () => void;
}

/** Opens a place in the learner's map app, and asks which one when there are several. */
export const openMapApp = async ({ coordinates, address, openActionSheet, onNoApp }: MapRequest): Promise<void> => {
  const apps = await getAvailableApps();
  const [onlyApp] = apps;
  if (!onlyApp) onNoApp();
  else if (apps.length === 1) openMap(coordinates.lat, coordinates.lng, onlyApp, coordinates.placeId, address);
  else openActionSheet(getAvailableAppsData(apps, coordinates, address));
};
