/** Which questions a list shows. */
export interface QuestionsFilter {
  /** All of them when absent. */
  show?: 'new' | 'best' | 'open' | 'my_questions' | 'my_answers' | 'follow';
  /** Put to the experts directly, or about an asset or a course. */
  types?: ('direct' | 'linked')[];
  channelId?: string;
}

export const isFiltering = ({ show, types, channelId }: QuestionsFilter): boolean =>
  Boolean(show || types?.length || channelId);
