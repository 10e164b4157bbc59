export interface RawOpenGraphTag {
  title?: string | null;
  description?: string | null;
  image?: string | null;
}

/** The asset that a contribution has made. */
export interface RawContributedAsset {
  id: number | string;
  url?: string | null;
  title?: string | null;
  description?: string | null;
  is_private?: boolean | number;
  conversion_status?: number | string;
}

export interface RawAssetInConverting {
  id: number | string;
  title?: string | null;
  thumbnail_url?: string | null;
  asset_type?: string | null;
}

export interface RawContributeChannel {
  id: number | string;
  name?: string | null;
  users_count?: number | string | null;
}

export interface RawSuggestedUser {
  id: number | string;
  firstname?: string | null;
  lastname?: string | null;
  avatar?: string | null;
  email?: string | null;
  username?: string | null;
}
