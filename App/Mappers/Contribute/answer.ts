import type { Figure, Flag, Id } from '../answerFields';

export interface RawOpenGraphTag {
  title?: string | null;
  description?: string | null;
  image?: string | null;
}

/** The asset that a contribution has made. */
export interface RawContributedAsset {
  id: Id;
  url?: string | null;
  title?: string | null;
  description?: string | null;
  is_private?: Flag;
  conversion_status?: Figure;
}

export interface RawAssetInConverting {
  id: Id;
  title?: string | null;
  thumbnail_url?: string | null;
  asset_type?: string | null;
}

export interface RawContributeChannel {
  id: Id;
  name?: string | null;
  users_count?: Figure;
}

export interface RawSuggestedUser {
  id: Id;
  firstname?: string | null;
  lastname?: string | null;
  avatar?: string | null;
  email?: string | null;
  username?: string | null;
}
