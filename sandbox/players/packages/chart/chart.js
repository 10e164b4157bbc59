document.querySelector('section').innerHTML = '<p class="figure">27 s</p>';
