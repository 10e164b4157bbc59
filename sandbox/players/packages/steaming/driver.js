// SCORM 1.2 as authoring tools export it: it never commits, leaves passing to the player's mastery score, finishes only
// on `unload`, sends numbers and NaN for texts, and sets elements that don't exist.
let lms = window;
while (!lms.API && lms.parent !== lms) lms = lms.parent;
lms = lms.API;

const startedAt = Date.now();
const STATE = 'slide:seen;'.repeat(6000);

window.begin = () => {
  lms.LMSInitialize();
  lms.LMSSetValue('cmi.core.score.max', 100);
  lms.LMSSetValue('cmi.core.score.raw', 0 / 0);
  lms.LMSSetValue('cmi.core.progress_measure', 0.1);
  lms.LMSSetValue('nav.event', '');
  if (lms.LMSGetValue('cmi.core.lesson_status') === 'not attempted')
    lms.LMSSetValue('cmi.core.lesson_status', 'incomplete');
};
window.resume = () => lms.LMSGetValue('cmi.core.entry') === 'resume' && lms.LMSGetValue('cmi.suspend_data') === STATE;
window.keepPlace = (second) => lms.LMSSetValue('cmi.core.lesson_location', second);
window.score = (points) => lms.LMSSetValue('cmi.core.score.raw', points);
window.end = () => {
  lms.LMSSetValue('cmi.suspend_data', STATE);
  lms.LMSSetValue('cmi.core.session_time', `00${new Date(Date.now() - startedAt).toISOString().slice(11, 22)}`);
  lms.LMSSetValue('cmi.core.exit', 'suspend');
  lms.LMSFinish('');
  lms.LMSFinish('');
};
