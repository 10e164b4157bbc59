window.addEventListener('load', () => {
  const section = document.querySelector('section');
  section.innerHTML =
    '<h1>Where is a good shot?</h1><button>At 15 s</button><button>At 27 s</button><p role="status"></p>';
  const [early, right] = section.querySelectorAll('button');
  early.addEventListener('click', () => parent.answer(false));
  right.addEventListener('click', () => {
    parent.answer(true);
    section.querySelector('p').textContent = 'That is right.';
  });
});
