export interface MapCoordinates {
  lat: number;
  lng: number;
  placeId: string;
}

export interface RawMapCoordinates {
  latitude?: number;
  longitude?: number;
  place_id?: string;
  /** "OK", or why there are no coordinates. */
  status?: string;
  error_message?: string;
}

export const toMapCoordinates = (raw: RawMapCoordinates): MapCoordinates => ({
  lat: raw.latitude ?? 0,
  lng: raw.longitude ?? 0,
  placeId: raw.place_id ?? '',
});
