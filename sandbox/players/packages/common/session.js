/** The least that SCORM 1.2 asks of content: it begins, and ends when its page goes. Call the answer with each result. */
window.beginSession = function () {
  const lms = window.findInterface('API');
  lms.LMSInitialize('');
  window.addEventListener('pagehide', () => lms.LMSFinish(''));
  return (isRight) => {
    lms.LMSSetValue('cmi.core.score.raw', isRight ? '100' : '0');
    lms.LMSSetValue('cmi.core.lesson_status', isRight ? 'passed' : 'failed');
  };
};
