/**
 * Turns the page's sections into a lesson; the last one asks a question. Each package's `tracking.js` calls this and
 * speaks its own standard: `onPage(index)`, `onAnswer(isRight, answer)`, and `onEnd()` once, on "Finish" or on leaving.
 */
window.startLesson = function ({ resumeAt, onPage, onAnswer, onEnd }) {
  const sections = [...document.querySelectorAll('section')];
  const last = sections.length - 1;
  document.body.insertAdjacentHTML(
    'afterbegin',
    `<progress aria-label="Progress" max="${sections.length}"></progress>`,
  );
  document.body.insertAdjacentHTML('beforeend', '<nav><button>Back</button><button></button></nav>');
  sections[last].insertAdjacentHTML('beforeend', '<p role="status"></p>');
  const [back, forward] = document.querySelectorAll('nav button');
  const verdict = document.querySelector('[role=status]');
  const answers = [...document.querySelectorAll('button[value]')];
  let current = 0;
  let hasEnded = false;

  const show = (index) => {
    current = Math.min(Math.max(index, 0), last);
    sections.forEach((section, place) => (section.hidden = place !== current));
    document.querySelector('progress').value = current + 1;
    back.disabled = current === 0;
    forward.textContent = current === last ? 'Finish' : 'Continue';
    onPage(current);
  };
  const end = () => {
    if (hasEnded) return;
    hasEnded = true;
    for (const button of document.querySelectorAll('button')) button.disabled = true;
    verdict.textContent = 'Your result is saved. You can leave this lesson now.';
    onEnd();
  };

  back.addEventListener('click', () => show(current - 1));
  forward.addEventListener('click', () => (current === last ? end() : show(current + 1)));
  for (const answer of answers) {
    answer.addEventListener('click', () => {
      const isRight = answer.value === 'right';
      for (const other of answers) other.setAttribute('aria-pressed', String(other === answer));
      verdict.textContent = isRight ? 'That is right.' : 'Not quite. Try another.';
      onAnswer(isRight, answer.textContent);
    });
  }
  window.addEventListener('pagehide', end);
  show(Number(resumeAt) || 0);
};

/** A SCORM player puts its interface on one of the windows around the lesson. */
window.findInterface = function (name) {
  let frame = window;
  while (!frame[name] && frame.parent !== frame) frame = frame.parent;
  return frame[name];
};
