// AICC over HTTP. The launch address names the session and where its commands go.
const launch = new URLSearchParams(location.search);
const core = { lesson_location: '0', lesson_status: 'incomplete', score: '' };

const send = (command, data = '') =>
  fetch(launch.get('aicc_url'), {
    method: 'POST',
    keepalive: true,
    body: new URLSearchParams({ command, version: '4.0', session_id: launch.get('aicc_sid'), aicc_data: data }),
  }).catch(() => undefined);

const save = (values) => {
  const lines = Object.entries(Object.assign(core, values)).map(([name, value]) => `${name}=${value}`);
  return send('PutParam', ['[core]', ...lines].join('\r\n'));
};

void send('GetParam').then(async (answer) =>
  window.startLesson({
    resumeAt: /^lesson_location=(\d+)/im.exec((await answer?.text()) ?? '')?.[1],
    onPage: (page) => save({ lesson_location: page }),
    onAnswer: (isRight) =>
      save(isRight ? { lesson_status: 'passed', score: 100 } : { lesson_status: 'failed', score: 0 }),
    onEnd: () => send('ExitAU'),
  }),
);
