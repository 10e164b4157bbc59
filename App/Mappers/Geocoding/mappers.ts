import { type Figure, toNumber, toText } from '../answerFields';

export interface MapCoordinates {
  lat: number;
  lng: number;
  placeId: string;
}

export interface RawMapCoordinates {
  latitude?: Figure;
  longitude?: Figure;
  place_id?: string;
  /** "OK", or why there are no coordinates. */
  status?: string;
  error_message?: string;
}

export const toMapCoordinates = (raw: RawMapCoordinates): MapCoordinates => ({
  lat: toNumber(raw.latitude),
  lng: toNumber(raw.longitude),
  placeId: toText(raw.place_id),
});
