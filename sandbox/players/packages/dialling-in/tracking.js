// SCORM 1.2. Commits only at the end, so a player that cuts the lesson off loses the result.
const lms = window.findInterface('API');
const startedAt = Date.now();
lms.LMSInitialize('');
if (lms.LMSGetValue('cmi.core.lesson_status') === 'not attempted')
  lms.LMSSetValue('cmi.core.lesson_status', 'incomplete');

window.startLesson({
  resumeAt: lms.LMSGetValue('cmi.core.lesson_location'),
  onPage: (index) => lms.LMSSetValue('cmi.core.lesson_location', String(index)),
  onAnswer(isRight) {
    const tries = Number(lms.LMSGetValue('cmi.suspend_data').replace('tries=', '')) + 1;
    lms.LMSSetValue('cmi.suspend_data', `tries=${tries}`);
    lms.LMSSetValue('cmi.core.score.raw', isRight ? '100' : '0');
    lms.LMSSetValue('cmi.core.lesson_status', isRight ? 'passed' : 'failed');
  },
  onEnd() {
    lms.LMSSetValue('cmi.core.session_time', new Date(Date.now() - startedAt).toISOString().slice(11, 22));
    lms.LMSSetValue('cmi.core.exit', lms.LMSGetValue('cmi.core.lesson_status') === 'passed' ? '' : 'suspend');
    lms.LMSCommit('');
    lms.LMSFinish('');
  },
});
