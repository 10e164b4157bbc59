// Keeps its texts in a file, and waits for it before it goes on.
const answer = window.beginSession();
const request = new XMLHttpRequest();
request.open('GET', 'data/roast levels.xml?version=3', false);
request.send();
const question = request.responseXML.querySelector('question');

const add = (tag, text) => {
  const element = Object.assign(document.createElement(tag), { textContent: text });
  document.querySelector('section').append(element);
  return element;
};
add('h1', question.getAttribute('text'));
for (const choice of question.querySelectorAll('answer')) {
  add('button', choice.textContent).addEventListener('click', () => {
    answer(choice.hasAttribute('right'));
    if (choice.hasAttribute('right')) add('p', question.getAttribute('status'));
  });
}
