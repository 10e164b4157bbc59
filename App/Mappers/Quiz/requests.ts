import {
  NO_ANSWER_ID,
  NO_ASSOCIATION_ID,
  type QuestionReq,
  type QuestionResp,
  type QuestionUserStatus,
  type QuizTrackAction,
} from './records';

/** The platform's word for no choice in a drop-down list. */
const NOT_CHOSEN = '0';

const toUserStatus = (status: QuestionUserStatus): object => {
  switch (status.type) {
    case 'choice':
      return { answer: status.answer === NO_ANSWER_ID ? {} : status.answer };
    case 'text_entry':
      return { answer: status.answer };
    case 'extended_text':
      return status.answer ? { answer: status.answer } : { answers: {} };
    case 'inline_choice':
      return { answer: status.answer || NOT_CHOSEN };
    case 'upload':
      return { answer: status.answer || false };
    case 'associate': {
      const pairs = Object.entries(status.answers).map(([id, partner]) => [
        id,
        partner && partner !== NO_ASSOCIATION_ID ? partner : NOT_CHOSEN,
      ]);
      return { answers: Object.fromEntries(pairs) };
    }
    default:
      return { answers: status.answers };
  }
};

/** For a question that the learner has not touched, which is not the same as one that was emptied again. */
const toDefaultUserStatus = ({ type, additionalInfo }: QuestionResp): object => {
  const forEveryOption = (value: unknown) => Object.fromEntries(additionalInfo.answers.map(({ id }) => [id, value]));
  if (type === 'choice' || type === 'upload') return { answer: false };
  if (type === 'inline_choice') return { answer: NOT_CHOSEN };
  if (type === 'choice_multiple') return { answers: forEveryOption(false) };
  if (type === 'associate') return { answers: forEveryOption(NOT_CHOSEN) };
  return type === 'fill_in_the_blank' ? { answers: {} } : {};
};

/** One answer for every question of the page, and none for any other. */
const fillWithDefaultValues = (page: readonly QuestionResp[], answers: readonly QuestionReq[]) => {
  const toEntry = (question: QuestionResp) => {
    const given = answers.find(({ id }) => id === question.id);
    return [question.id, { user_status: given ? toUserStatus(given.userStatus) : toDefaultUserStatus(question) }];
  };
  return Object.fromEntries(page.filter(({ type }) => type !== 'title').map(toEntry));
};

export const toTrackAction = (track: QuizTrackAction) =>
  'page' in track ? { action: track.action, questions: fillWithDefaultValues(track.page, track.questions) } : track;

/** The answers that the platform holds for a page. Sent back with it, they keep the defaults from overwriting them. */
export const toSavedAnswers = (page: readonly QuestionResp[]): QuestionReq[] =>
  page.flatMap(({ id, userStatus }) => (userStatus ? [{ id, userStatus }] : []));
