// @vitest-environment happy-dom
import { expect, test } from 'vitest';

import { Camera } from './index';

test('a film that the browser cannot play is picked all the same', async () => {
  const picked = Camera.pickFromGallery();
  const input = document.querySelector('input')!;
  const film = new File(['film'], 'bar.mov', { type: 'video/quicktime' });
  Object.defineProperty(input, 'files', { value: [film] });
  input.dispatchEvent(new Event('change'));
  expect(await picked).toMatchObject({ name: 'bar.mov', mimeType: 'video/quicktime' });
});
