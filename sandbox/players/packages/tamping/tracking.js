// SCORM 2004. Commits only at the end, so a player that cuts the lesson off loses the result.
const lms = window.findInterface('API_1484_11');
const startedAt = Date.now();
lms.Initialize('');
if (lms.GetValue('cmi.completion_status') !== 'completed') lms.SetValue('cmi.completion_status', 'incomplete');

window.startLesson({
  resumeAt: lms.GetValue('cmi.location'),
  onPage: (index) => lms.SetValue('cmi.location', String(index)),
  onAnswer(isRight, answer) {
    const interaction = `cmi.interactions.${Number(lms.GetValue('cmi.interactions._count'))}`;
    lms.SetValue(`${interaction}.id`, 'what-matters');
    lms.SetValue(`${interaction}.type`, 'other');
    lms.SetValue(`${interaction}.learner_response`, answer);
    lms.SetValue(`${interaction}.result`, isRight ? 'correct' : 'incorrect');
    lms.SetValue('cmi.score.scaled', isRight ? '1' : '0');
    lms.SetValue('cmi.success_status', isRight ? 'passed' : 'failed');
    if (!isRight) return;
    lms.SetValue('cmi.progress_measure', '1');
    lms.SetValue('cmi.completion_status', 'completed');
  },
  onEnd() {
    lms.SetValue('cmi.session_time', `PT${((Date.now() - startedAt) / 1000).toFixed(2)}S`);
    lms.SetValue('cmi.exit', lms.GetValue('cmi.completion_status') === 'completed' ? 'normal' : 'suspend');
    lms.Commit('');
    lms.Terminate('');
  },
});
