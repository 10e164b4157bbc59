export interface MapCoordinates {
  lat: number;
  lng: number;
  placeId: string;
  /** "OK", or why there are no coordinates. */
  status: string;
  errorMessage: string;
  code: number;
}

export interface RawMapCoordinates {
  latitude?: number;
  longitude?: number;
  place_id?: string;
  status?: string;
  error_message?: string;
  code?: number;
}

export const toMapsGeocodingByResponse = (raw: RawMapCoordinates | null | undefined): MapCoordinates => ({
  lat: raw?.latitude ?? 0,
  lng: raw?.longitude ?? 0,
  placeId: raw?.place_id ?? '',
  status: raw?.status ?? '',
  errorMessage: raw?.error_message ?? '',
  code: raw?.code ?? 0,
});
