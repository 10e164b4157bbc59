// What the platform answers about comments, questions and their answers, and the texts that it takes.

export interface RawMentionReference {
  /** The number in the placeholder, "[[1]]" for the first. */
  position: number;
  /** "user", "channel" or "asset". */
  reference_type: string;
  reference_id: number | string;
}

export interface RawMention extends RawMentionReference {
  reference_name?: string | null;
  /** Of a user. */
  reference_uuid?: string | null;
}

export interface RawMentionRequest {
  title: string;
  mentions?: RawMentionReference[];
}

/** What comments, questions and answers have in common. */
export interface RawPost {
  id: number | string;
  /** HTML, with a placeholder for each mention. */
  title: string;
  mentions?: RawMention[] | null;
  owner: { id: number | string; full_name?: string | null; avatar?: string | null };
  read_only?: boolean;
  /** "2026-12-24 18:00:00", UTC. */
  created_at?: string | null;
  rating?: { likes?: number; dislikes?: number } | null;
  /** 1 is a like, 2 a dislike. */
  voted?: { type: number; created: string } | null;
  sub_items?: RawAnswer[] | null;
}

export interface RawAnswer extends RawPost {
  is_best?: boolean;
  subanswers?: RawAnswer[] | null;
}

export interface RawRelated {
  title?: string | null;
  name?: string | null;
  id?: number | string;
  channel_id?: number | string;
  url?: string | null;
}

/** A question or a comment. */
export interface RawThread extends RawPost {
  /** 1 is a question, 2 a comment. */
  type?: number;
  metadata?: {
    can_reply?: boolean;
    read_only?: boolean;
    total_items?: number;
    is_follow?: boolean;
    created_at?: string | null;
    is_related?: boolean;
    /** "channel", "coach_share" (an asset) or "learning_object". */
    related_kind?: string | null;
  } | null;
  related?: RawRelated | null;
}

export interface RawThreads {
  items?: RawThread[] | null;
  count?: number;
  total_count?: number;
  current_page?: number;
}

export interface RawAnswers {
  items?: RawAnswer[] | null;
  count?: number;
}

export interface RawCommentWithReplies extends RawThread {
  count?: number;
}
