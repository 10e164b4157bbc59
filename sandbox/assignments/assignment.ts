import type { RawAssignmentTrack, RawSubmission } from 'App/Mappers/Assignment/answer';

import { accountData, getAvatar } from '../account/data';
import { Refusal, toPlatformTime } from '../answers';
import { setObjectStatus } from '../courses/progress';
import { behindCdn, getPdfAddress, withoutScheme } from '../media/library';
import type { ObjectKind, Visit } from '../players/data';
import { findUpload, getUploadAddress } from '../uploads/data';
import { assignmentsData, evaluate, getSubmissions, INSTRUCTOR_ID, type Submission } from './data';

type Sent = RawAssignmentTrack['submission'];

const instructions = `<p>Pull a double espresso on the machine at your own site, and show us the result.</p>
<ol><li>Weigh the dose and the yield, and time the shot.</li>
<li>Take a photo <strong>from above</strong>, within half a minute, so that the crema can be seen.</li>
<li>Write the three figures into the description.</li></ol>
<p>You may add your tasting notes as a second file, or hand in the link to a short film instead.</p>
<p>Freya answers quickly. If the shot is not right yet, she tells you why, and you try again.</p>`;

const toEvaluation = ({ data, platform }: Visit, { evaluation }: Submission): Partial<RawSubmission> => {
  const instructor = data(accountData).people.find(({ id }) => id === INSTRUCTOR_ID);
  if (!evaluation || !instructor) return { status: 'waiting', score: null, evaluator: null };
  const { status, score, comment, attachment, evaluatedAt } = evaluation;
  const card =
    attachment && getPdfAddress(platform, attachment, 'Pale and thin: too fast. Dark, with a hole: too slow.');
  return {
    status,
    score,
    evaluation_date: toPlatformTime(evaluatedAt),
    evaluator_comment: comment,
    evaluation_file: card ? { filename: `${attachment}.pdf`, url: withoutScheme(behindCdn(card)) } : null,
    evaluator: {
      instructor_id: instructor.id,
      avatar_url: withoutScheme(getAvatar(instructor, platform)),
      firstname: instructor.firstName,
      lastname: instructor.lastName,
      email: instructor.email,
    },
  };
};

const toRawSubmission = (visit: Visit, submission: Submission): RawSubmission => ({
  id: submission.id,
  name: submission.name,
  description: submission.description,
  submission_date: toPlatformTime(submission.submittedAt),
  video_url: submission.link,
  files: submission.files.map((file) => ({
    filename: file.name,
    url: withoutScheme(getUploadAddress(visit.platform, file)),
  })),
  learner_reply: submission.reply,
  ...toEvaluation(visit, submission),
});

const getOwnSubmissions = ({ data, person, object }: Visit) => getSubmissions(data, person.id, object.id);

const submit = (visit: Visit, { name, description, files, video_url: link }: Sent) => {
  const { data, person, object } = visit;
  const [newest] = getOwnSubmissions(visit);
  if (newest && newest.evaluation?.status !== 'failed') throw new Refusal(400, 'This assignment has been handed in');
  if (!name.trim() || (!link && files.length === 0))
    throw new Refusal(400, 'A name, and a link or files, are required');
  const uploads = files.map(({ url }) => {
    const file = findUpload(data, 'deliverable', url ?? '');
    if (!file) throw new Refusal(400, `The file ${url} has not been uploaded`);
    return file;
  });
  const { submissions } = data(assignmentsData);
  submissions.unshift({
    id: submissions.length + 1,
    personId: person.id,
    loId: object.id,
    name,
    description,
    link,
    files: uploads,
    submittedAt: Date.now(),
    reply: '',
  });
  setObjectStatus(visit, object.id, 'in_progress');
};

const reply = (visit: Visit, { id, learner_reply: text }: Sent) => {
  const submission = getOwnSubmissions(visit).find((one) => String(one.id) === id);
  if (!submission?.evaluation?.comment || submission.reply) throw new Refusal(400, 'There is nothing to reply to');
  submission.reply = text;
};

export const assignment: ObjectKind<RawAssignmentTrack> = {
  launch(visit) {
    const submissions = getOwnSubmissions(visit);
    const due = Date.now() - visit.data(assignmentsData).evaluationSeconds * 1000;
    for (const one of submissions) if (!one.evaluation && one.submittedAt <= due) evaluate(visit.data, one);
    return {
      instructions,
      allow_multiple_uploads: true,
      allow_resubmission: true,
      allowed_max_file_size: 40,
      submissions: submissions.map((one) => toRawSubmission(visit, one)),
    };
  },
  track(visit) {
    const { track } = visit.body;
    if (track?.type === 'submission') submit(visit, track.submission);
    else if (track?.type === 'comment_reply') reply(visit, track.submission);
    else throw new Refusal(400, 'An assignment takes a submission or a reply');
  },
};
