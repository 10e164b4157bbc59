// What the platform answers about comments, questions and their answers, and the texts that it takes.

import type { Figure, Flag, Id } from '../answerFields';

export interface RawMentionReference {
  /** The number in the placeholder, "[[1]]" for the first. */
  position: number;
  /** "user", "channel" or "asset". */
  reference_type: string;
  reference_id: Id;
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
  id: Id;
  /** HTML, with a placeholder for each mention. */
  title: string;
  mentions?: RawMention[] | null;
  owner: { id: Id; full_name?: string | null; avatar?: string | null };
  read_only?: Flag;
  /** "2026-12-24 18:00:00", UTC. */
  created_at?: string | null;
  rating?: { likes?: Figure; dislikes?: Figure } | null;
  /** 1 is a like, 2 a dislike. */
  voted?: { type: Figure; created: string } | null;
  sub_items?: RawAnswer[] | null;
}

export interface RawAnswer extends RawPost {
  is_best?: Flag;
  subanswers?: RawAnswer[] | null;
}

export interface RawRelated {
  title?: string | null;
  name?: string | null;
  id?: Id;
  channel_id?: Id;
  url?: string | null;
}

/** A question or a comment. */
export interface RawThread extends RawPost {
  /** 1 is a question, 2 a comment. */
  type?: Figure;
  metadata?: {
    can_reply?: Flag;
    read_only?: Flag;
    total_items?: Figure;
    is_follow?: Flag;
    created_at?: string | null;
    is_related?: Flag;
    /** "channel", "coach_share" (an asset) or "learning_object". */
    related_kind?: string | null;
  } | null;
  related?: RawRelated | null;
}

export interface RawThreads {
  items?: RawThread[] | null;
  count?: Figure;
  total_count?: Figure;
  current_page?: Figure;
}

export interface RawAnswers {
  items?: RawAnswer[] | null;
  count?: Figure;
}

export interface RawCommentWithReplies extends RawThread {
  count?: Figure;
}
