import { createHmac, randomBytes } from 'node:crypto';

import { escapeText, html, redirect } from '../answers';
import { setObjectStatus } from '../courses/progress';
import { defineData } from '../data';
import { type Call, foreign } from '../routing';
import type { ObjectKind } from './data';
import { findAttempt, issueTicket } from './packages';
import { drawPage } from './pages';

type Fields = Record<string, string>;

const toolData = defineData(() => ({
  /** Shared by the platform and the tool. */
  secret: randomBytes(16).toString('hex'),
  usedNonces: new Set<string>(),
  /** The launches by the tool's own cookie. */
  sessions: new Map<string, Fields>(),
}));

const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

/** OAuth 1.0 with HMAC-SHA1, over the form's target and all its fields. */
const signLaunch = (url: string, fields: [string, string][], secret: string) => {
  const pairs = fields.map(([name, value]) => `${encode(name)}=${encode(value)}`).sort();
  const text = ['POST', url, pairs.join('&')].map(encode).join('&');
  return createHmac('sha1', `${secret}&`).update(text).digest('base64');
};

export const lti: ObjectKind = {
  launch(visit) {
    const { data, platform, person, course, object } = visit;
    const url = `${platform.foreignAddress}/tool/launch`;
    const fields = {
      lti_version: 'LTI-1p0',
      lti_message_type: 'basic-lti-launch-request',
      context_id: String(course.id),
      context_title: course.name,
      resource_link_id: object.id,
      resource_link_title: object.name,
      user_id: String(person.id),
      roles: 'Learner',
      lis_person_name_given: person.firstName,
      lis_person_name_family: person.lastName,
      lis_person_name_full: `${person.firstName} ${person.lastName}`,
      lis_result_sourcedid: issueTicket(visit, object.id),
      tool_consumer_instance_name: 'Tidewell "R&D" <lab@tidewell.example>',
      basiclti_submit: 'Launch',
      oauth_consumer_key: 'tidewell',
      oauth_signature_method: 'HMAC-SHA1',
      oauth_timestamp: String(Math.floor(Date.now() / 1000)),
      oauth_nonce: randomBytes(12).toString('hex'),
      oauth_version: '1.0',
    };
    return {
      ...fields,
      url,
      mode: 'normal',
      completion_mode: 'on_outcome',
      oauth_signature: signLaunch(url, Object.entries(fields), data(toolData).secret),
      // The form's button carries `basiclti_submit` already.
      oauth_skipped_params: ['url', 'mode', 'completion_mode', 'basiclti_submit'],
    };
  },
  track: (visit) => setObjectStatus(visit, visit.object.id, 'completed'),
};

const refuse = (reason: string) => html(drawPage('You cannot enter', `<p>${reason}</p>`), 401);

const drawSimulator = (launch: Fields, seconds?: number) => {
  const isGood = seconds !== undefined && seconds >= 25 && seconds <= 30;
  const verdict = isGood ? 'Sweet and round. Your result has gone to the course.' : 'Aim for 25 to 30.';
  const page = drawPage(
    'The extraction simulator',
    `<p>Welcome, ${escapeText(launch.lis_person_name_full ?? '')}, from ${escapeText(launch.tool_consumer_instance_name ?? '')}.</p>
<form method="post"><label>Grind, from 1 (fine) to 9 (coarse)<input name="grind" type="number" min="1" max="9" required></label>
<button>Pull the shot</button></form>${seconds === undefined ? '' : `<aside>${seconds} seconds. ${verdict}</aside>`}`,
  );
  return { isGood, page: html(page) };
};

const findSession = ({ data, headers }: Call) =>
  data(toolData).sessions.get(/tool_session=(\w+)/.exec(headers.cookie ?? '')?.[1] ?? '');

/** A strict tool: it checks the signature, takes each launch once, and knows its learner by a cookie from then on. */
export const ltiRoutes = [
  foreign.post('/tool/launch', ({ data, platform, bytes }) => {
    const { secret, usedNonces, sessions } = data(toolData);
    const form = new URLSearchParams(Buffer.from(bytes).toString());
    const signed = [...form].filter(([name]) => name !== 'oauth_signature');
    if (form.get('oauth_signature') !== signLaunch(`${platform.foreignAddress}/tool/launch`, signed, secret))
      return refuse('The signature of the launch is wrong.');
    const nonce = form.get('oauth_nonce') ?? '';
    if (usedNonces.has(nonce)) return refuse('This launch has been used before.');
    usedNonces.add(nonce);
    const session = randomBytes(12).toString('hex');
    sessions.set(session, Object.fromEntries(form));
    return redirect('/tool/simulator', { 'Set-Cookie': `tool_session=${session}; Path=/tool; HttpOnly` });
  }),

  foreign.get('/tool/simulator', (call) => {
    const launch = findSession(call);
    return launch ? drawSimulator(launch).page : refuse('The tool needs its cookie.');
  }),

  foreign.post<{ grind?: string }>('/tool/simulator', (call) => {
    const launch = findSession(call);
    if (!launch) return refuse('The tool needs its cookie.');
    const { isGood, page } = drawSimulator(launch, 43 - 4 * Number(call.body.grind));
    findAttempt(call.data, launch.lis_result_sourcedid).report(isGood ? 'completed' : 'in_progress');
    return page;
  }),
];
