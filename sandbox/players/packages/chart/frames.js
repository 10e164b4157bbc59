// Writes the pages of its frames, whose files then have to come: into a frame by its name, and never saying that the
// page has ended; and into one that it has only just made.
window.answer = window.beginSession();

const write = (page, script) => {
  page.write('<!doctype html><html lang="en"><head><title>Written</title><link rel="stylesheet" href="lesson.css">');
  page.write(`</head><body><main><section></section></main><script src="${script}"></script></body></html>`);
};

window.addEventListener('load', () => {
  write(window.chart.document, 'chart.js');

  const frame = Object.assign(document.createElement('iframe'), { title: 'Question' });
  document.querySelector('section').append(frame);
  const page = frame.contentDocument || frame.contentWindow.document;
  page.open();
  write(page, 'question.js');
  page.close();
});
