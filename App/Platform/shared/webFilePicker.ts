interface PickerOptions {
  accept: string;
  isMultiple?: boolean;
  /** Phones open their camera instead of a list of files. */
  capture?: boolean;
}

/** The browser's own file dialog; an empty list when the learner closes it. */
export const pickFiles = ({ accept, isMultiple = false, capture = false }: PickerOptions) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = isMultiple;
    if (capture) input.setAttribute('capture', 'environment');
    const finish = () => {
      input.remove();
      resolve(Array.from(input.files ?? []));
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers forget a picker that is no part of the page.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });

export const toPickedFile = (file: File) => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  mimeType: file.type,
  size: file.size,
});
