// SCORM 2004 as authoring tools export it: it would take either standard, never commits and never terminates, leaves
// completion to the player's threshold, and tells its time only on `beforeunload`.
let outer = window;
while (!outer.API && !outer.API_1484_11 && outer.parent !== outer) outer = outer.parent;
const lms = outer.API_1484_11 ?? outer.API;
const startedAt = Date.now();
const set = (values) => Object.entries(values).forEach(([name, value]) => lms.SetValue(name, value));

lms.Initialize('');
set({ 'cmi.completion_status': 'incomplete', 'cmi.progress_measure': 0.25, 'cmi.core.lesson_status': 'incomplete' });
set({ 'cmi.objectives.0.id': 'urn:tidewell:cupping' });

for (const button of document.querySelectorAll('button')) {
  button.addEventListener('click', () => {
    const isRight = button.value === 'acidity';
    const interaction = `cmi.interactions.${Number(lms.GetValue('cmi.interactions._count'))}`;
    set({
      [`${interaction}.id`]: 'cool-cup',
      [`${interaction}.type`]: 'choice',
      [`${interaction}.objectives.0.id`]: 'urn:tidewell:cupping',
      [`${interaction}.correct_responses.0.pattern`]: 'acidity',
      [`${interaction}.learner_response`]: button.value,
      [`${interaction}.result`]: isRight ? 'correct' : 'incorrect',
      'cmi.objectives.0.success_status': isRight ? 'passed' : 'failed',
      'cmi.score.scaled': Number(isRight),
      'cmi.progress_measure': isRight ? 1 : 0.5,
    });
    document.querySelector('[role=status]').textContent = isRight ? 'That is right.' : 'Not quite. Try another.';
  });
}

window.addEventListener('beforeunload', () =>
  set({ 'cmi.session_time': `PT${Math.ceil((Date.now() - startedAt) / 1000)}S`, 'adl.nav.request': 'suspendAll' }),
);
