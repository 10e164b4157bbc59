// xAPI. The launch address names the record store, the learner and the activity.
const launch = new URLSearchParams(location.search);
const activityId = launch.get('activity_id');
const state = `activities/state?${new URLSearchParams({ activityId, agent: launch.get('actor'), stateId: 'page' }).toString()}`;

const call = (method, resource, body) =>
  fetch(launch.get('endpoint') + resource, {
    method,
    keepalive: true,
    headers: {
      Authorization: launch.get('auth'),
      'Content-Type': 'application/json',
      'X-Experience-API-Version': '1.0.3',
    },
    ...(body && { body: JSON.stringify(body) }),
  }).catch(() => undefined);

const tell = (verb, result) =>
  call('POST', 'statements', {
    actor: JSON.parse(launch.get('actor')),
    verb: { id: `http://adlnet.gov/expapi/verbs/${verb}` },
    object: { id: activityId },
    result,
  });

void call('GET', state).then(async (answer) => {
  window.startLesson({
    resumeAt: answer?.ok ? (await answer.json()).page : 0,
    onPage: (page) => call('PUT', state, { page }),
    onAnswer: (isRight, response) => tell(isRight ? 'completed' : 'answered', { success: isRight, response }),
    onEnd: () => tell('terminated'),
  });
  await tell('initialized');
});
