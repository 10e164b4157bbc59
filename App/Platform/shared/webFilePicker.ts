import type { PickedFile } from '../Documents/types';

interface PickerOptions {
  accept: string;
  /** Phones open their camera instead of a list of files. */
  capture?: boolean;
}

/** The browser's own file dialog; nothing when the learner closes it. */
export const pickFile = ({ accept, capture = false }: PickerOptions) =>
  new Promise<PickedFile | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.setAttribute('capture', 'environment');
    const finish = () => {
      input.remove();
      const file = input.files?.[0];
      resolve(file && { uri: URL.createObjectURL(file), name: file.name, mimeType: file.type });
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers forget a picker that is no part of the page.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });
