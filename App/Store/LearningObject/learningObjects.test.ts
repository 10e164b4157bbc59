import { describe, expect, it, vi } from 'vitest';

import { sendToInstructor } from 'App/Api/LoApi';
import { toSubmissionTrack } from 'App/Mappers/Assignment/mappers';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { RawLaunchParams } from 'App/Mappers/LearningObject/answer';
import { changeRows } from 'App/Offline/Database/DbStore';
import { insertObjectRecords } from 'App/Offline/Downloads/courseRecords';
import { Files } from 'App/Platform/Files';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { assignmentsData } from 'sandbox/assignments/data';
import { findObject, setObjectStatus } from 'sandbox/courses/progress';
import type { Disturbance } from 'sandbox/disturbances';
import { playersData } from 'sandbox/players/data';
import { FIRST_RECOVERY_KEY } from 'sandbox/players/eSignature';
import { openSignedInStore, signInAt } from 'sandbox/signedInStore';

import { closeNetworkNotice, setOfflineMode } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { StoreAction } from '../core/action';
import { platformCall } from '../core/platformCall';
import { getCourse } from '../Course/actions';
import { courseTaskRows } from '../Course/sagas';
import { addLosDownloadAfterLogin } from '../Download/actions';
import { connectionChange } from '../Network/actions';
import { logoutSuccess } from '../Session/actions';
import * as Actions from './actions';
import { learningObjectTaskRows } from './sagas';
import { LOReducerSelectors } from './selectors';

const openStore = () => openSignedInStore([...learningObjectTaskRows, ...courseTaskRows]);

const openCourse = async (courseId: string) => {
  const opened = await openStore();
  await opened.dispatchUntil(getCourse({ courseId }), 'FETCH_COURSE_SUCCESS');
  const list = async () => {
    const { indexes } = await opened.ask<{ indexes: string[] }>((callbacks) => Actions.setLoItems(courseId, callbacks));
    return indexes;
  };
  return { ...opened, list, getItems: () => LOReducerSelectors.getItems(opened.store.getState()) };
};

const PATIENCE = { timeout: 10_000, interval: 5 };
const PAGE = '12002';
const FOR_WEB = 'launch_type=webapp&launch_type_mobile=none&lang=en';
const signed = (address: string) => expect.stringMatching(`^${address}\\?Policy=\\d+&Signature=`);

describe('launch parameters', () => {
  it('are read whatever the platform leaves out or sends in another form', async () => {
    const { store, sandbox, ask } = await openStore();
    const cases: [RawLaunchParams, object][] = [
      [
        {},
        {
          url: undefined,
          bookmark: 0,
          slides: [],
          surveyPages: undefined,
          subtitles: undefined,
          completeOnOpen: false,
        },
      ],
      [{ bookmark: '7' }, { bookmark: 7 }],
      [{ bookmark: 'soon' }, { bookmark: 0 }],
      [
        { bookmark: null, slides: null, completion_mode: 'on_open' },
        { bookmark: 0, completeOnOpen: true },
      ],
      [
        { url: '//play.example/a\u200B?player=html&id=1' },
        { url: `https://play.example/a?id=1&${FOR_WEB}`, originalUrl: '//play.example/a?player=html&id=1' },
      ],
      [
        {
          mp4_url: '//cdn.example/a.mp4',
          slides: ['//cdn.example/1.jpg'],
          subtitles: [{ src: '//cdn.example/en.vtt' }, { src: '//cdn.example/de.vtt', default: true }],
        },
        {
          mp4Url: signed('https://cdn.example/a.mp4'),
          slides: [{ uri: signed('https://cdn.example/1.jpg') }],
          subtitles: { src: signed('https://cdn.example/de.vtt') },
        },
      ],
      [
        { pages: [[{ id_question: 4, type: 'choice', title: '<p>Why?</p>', user_status: { id_answer: 0 } }]] },
        {
          surveyPages: [
            {
              surveyQuestions: [
                { idQuestion: '4', title: 'Why?', userStatus: { singleChoiceUserStatus: { idAnswer: undefined } } },
              ],
            },
          ],
        },
      ],
    ];
    for (const [given, read] of cases) {
      sandbox.data(playersData).overrides.set(PAGE, given);
      await ask((callbacks) => Actions.fetchLaunchParams(PAGE, callbacks));
      expect(LOReducerSelectors.getLaunchParams(store.getState(), PAGE)).toMatchObject(read);
    }
  });

  it.each([
    ['https://play.example/?player=html&auth_code=once', true, /\?player=mobile&auth_code=[\da-f]{40}&/],
    ['http://play.example/?auth_code=once', true, /\?auth_code=once&/],
    ['https://play.example/?auth_code=once', false, /\?auth_code=once&/],
  ])('carry the token only to a SCORM player behind https: %s, SCORM %s', async (launch_url, isScorm, url) => {
    const { store, sandbox, ask } = await openStore();
    sandbox.data(playersData).overrides.set(PAGE, { launch_url });
    await ask((callbacks) => Actions.fetchEmbeddableLo(PAGE, isScorm, callbacks));
    expect(LOReducerSelectors.getEmbeddableLo(store.getState(), PAGE)?.url).toMatch(url);
    expect(LOReducerSelectors.getEmbeddableLo(store.getState(), '12003')).toBeUndefined();
  });
});

it('a completion unlocks what follows, also when another report is sent right after it', async () => {
  const { store, sandbox, list, getItems } = await openCourse('13');
  await list();
  expect(getItems().map(({ locked }) => locked)).toEqual([false, true, true]);

  store.dispatch(Actions.trackLo({ courseId: '13', loId: '13001', status: 'completed' }));
  store.dispatch(
    Actions.trackLo({ courseId: '12', loId: PAGE, status: 'in_progress', payload: { track: { bookmark: 1 } } }),
  );
  await vi.waitFor(() => expect(getItems().map(({ locked }) => locked)).toEqual([false, false, true]), 10_000);
  expect(sandbox.received('POST /learn/v1/lo/:id/track').map(({ body }) => body)).toEqual(
    expect.arrayContaining([{ context: 'mivora' }, { context: 'mivora', track: { bookmark: 1 } }]),
  );
});

describe('without a connection', () => {
  const TRACK = 'POST /learn/v1/lo/:id/track';
  const FILM = '12001';
  const report = (bookmark: number, complete: boolean) =>
    Actions.trackLo({
      courseId: '12',
      loId: FILM,
      status: complete ? 'completed' : 'in_progress',
      payload: { track: { bookmark, complete } },
      isLasting: true,
    });
  const lose = async (outage: Disturbance = { drop: true }) => {
    const opened = await openStore();
    const { store, sandbox } = opened;
    const reconnect = sandbox.disturb(TRACK, outage);
    store.dispatch(report(24, true));
    store.dispatch(report(3, false));
    await vi.waitUntil(() => sandbox.received(TRACK).length === 1, PATIENCE);
    return { ...opened, reconnect };
  };

  it.each<Disturbance>([
    { drop: true },
    { status: 503 },
    { status: 503, body: { code: 9001 } },
    { body: '<html>Sign in to the hotel’s network</html>' },
  ])(
    'reports wait until the platform has heard of them, in their order, and no notice covers the film: %j',
    async (outage) => {
      const { store, sandbox, person, reconnect } = await lose(outage);
      reconnect();
      await vi.waitFor(() => {
        expect(AppConfigReducerSelectors.hasNetworkNotice(store.getState())).toBe(false);
        store.dispatch(connectionChange(true));
        expect(sandbox.data(playersData).bookmarks.get(`${person.id}/${FILM}`)).toBe(3);
      }, PATIENCE);
      expect(sandbox.received<{ track: object }>(TRACK).map(({ body }) => Object.values(body.track)[0])).toEqual([
        24, 24, 3,
      ]);
      expect(findObject({ ...sandbox, person }, FILM).status).toBe('completed');
    },
  );

  it('reports go out under nobody else’s name', async () => {
    const { store, sandbox, reconnect } = await lose();
    store.dispatch(logoutSuccess());
    await signInAt(sandbox, store, 'aiko.tanabe');
    reconnect();
    store.dispatch(connectionChange(true));
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(sandbox.received(TRACK)).toHaveLength(1);
  });

  const questions = { 2: { user_status: { answer: '21' } }, 4: { user_status: { answers: { 41: '45', 42: '46' } } } };
  const survey = {
    courseId: '12',
    loId: '12023',
    status: 'completed',
    payload: { track: { questions, submitted: true } },
  };
  let tries = 0;
  const handInFilm = (callbacks: ActionCallbacks) => {
    tries += 1;
    const film = { name: 'My shot', description: `Try ${tries}`, videoUrl: 'https://youtu.be/shot' };
    return platformCall(sendToInstructor)({ loId: '12021', track: toSubmissionTrack(film) }, callbacks);
  };
  it.each<[string, (callbacks: ActionCallbacks) => StoreAction, object]>([
    ['a survey', (callbacks) => Actions.trackLo(survey, callbacks), {}],
    ['an assignment', handInFilm, {}],
    ['an assignment', handInFilm, { status: 502 }],
  ])('%s that has arrived without an answer can be handed in again', async (_name, submit, gateway) => {
    const { store, sandbox, ask } = await openStore();
    store.dispatch(closeNetworkNotice());
    sandbox.disturb(TRACK, { dropAnswer: true, ...gateway, times: 1 });
    await expect(ask(submit)).rejects.toBeDefined();
    await ask(submit);
  });

  it('a course that a recovery key has signed unanswered is signed at another try', async () => {
    const { sandbox, person, ask } = await openStore();
    for (const loId of ['16001', '16002', '16003']) setObjectStatus({ data: sandbox.data, person }, loId, 'completed');
    const sign = (recoveryCode: string) =>
      ask<string | undefined>((callbacks) =>
        Actions.putESignatureRecovery('16', { identifier: 'authenticatorapp', recoveryCode }, callbacks),
      );
    await expect(sign('A'.repeat(16))).rejects.toMatchObject({ code: 400 });
    sandbox.disturb('POST /course/v1/courses/:id/sign', { dropAnswer: true, status: 502, times: 1 });
    await expect(sign(FIRST_RECOVERY_KEY)).rejects.toMatchObject({ code: 502 });
    expect(await sign(FIRST_RECOVERY_KEY)).toBeUndefined();
  });

  it('a submission waits for no earlier report', async () => {
    const { store, sandbox, ask } = await openStore();
    sandbox.disturb(TRACK, { status: 503, times: 1 });
    store.dispatch(Actions.trackLo({ ...survey, status: 'in_progress', isLasting: true }));
    await vi.waitUntil(() => sandbox.received(TRACK).length === 1);
    await ask((callbacks) => Actions.trackLo(survey, callbacks));
    expect(sandbox.received(TRACK)).toHaveLength(2);
  });

  it('a new version under the old name counts as handed in only once it is', async () => {
    const { ask, sandbox } = await openStore();
    const { submissions } = sandbox.data(assignmentsData);
    await ask(handInFilm);
    await expect(ask(handInFilm)).rejects.toMatchObject({ code: 400 });
    submissions[0]!.submittedAt -= 3_600_000;
    sandbox.data(assignmentsData).evaluationSeconds = 0;
    sandbox.disturb(TRACK, { status: 503, times: 1 });
    await expect(ask(handInFilm)).rejects.toMatchObject({ code: 503 });
    await ask(handInFilm);
    expect(submissions).toHaveLength(2);
  });
});

describe('the item list', () => {
  it('holds the chapters of packages, and nothing that is for desktops only', async () => {
    const { list, getItems } = await openCourse('12');
    expect(await list()).toEqual(expect.arrayContaining([PAGE, '12006:2']));
    expect(getItems().map(({ title }) => title)).not.toContain('The boiler in 3D');
  });

  it('plays from the device what this learner has downloaded, and offline nothing else', async () => {
    const { store, sandbox, person, ask, list, getItems } = await openCourse('13');
    const course = await ask<CourseExtended>((callbacks) => getCourse({ courseId: '13', callbacks }));
    // Somebody has downloaded all three, this learner only the second.
    for (const { loId: id, resourceId, type } of flattenCourseTree(course))
      await insertObjectRecords(
        {
          learner: { originalDomain: sandbox.host, userId: id === '13002' ? String(person.id) : '7' },
          course,
          askedAt: 0,
        },
        {
          id,
          resourceId,
          type,
          metadata: { presentationOrder: [], prerequisites: [], scoItems: [] },
          tracking: { bookmark: 0, scoItems: [] },
        },
        [{ name: 'page.html', path: '/page.html', size: 1 }],
      );
    await Files.writeText(`${Files.documentsFolder}/page.html`, '<p>Stored</p>');
    await changeRows('CourseStatus', (rows) =>
      rows.map((row) => ({ ...row, tree: row.tree.map((entry) => ({ ...entry, locked: false })) })),
    );

    await list();
    expect(getItems().map(({ locked, currentResourceItem }) => [locked, Boolean(currentResourceItem)])).toEqual([
      [false, false],
      [false, true],
      [false, false],
    ]);

    store.dispatch(addLosDownloadAfterLogin(['13002']));
    store.dispatch(setOfflineMode());
    expect(await list()).toEqual(['13002']);
    await ask((callbacks) => Actions.getHtml('13', '13002', callbacks));
    expect(LOReducerSelectors.getHtml(store.getState())).toBe('<p>Stored</p>');
  });
});
