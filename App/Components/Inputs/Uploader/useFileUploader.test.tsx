// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';

import { ActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { Documents } from 'App/Platform/Documents';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

import { type FileUploaderProps, useFileUploader } from './useFileUploader';

const picked = { uri: 'blob:report', name: 'report.pdf', mimeType: 'application/pdf' };

/** A field whose learner has just picked a document. */
const pickDocument = async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  vi.spyOn(Documents, 'pick').mockResolvedValue(picked);
  const form = { onUpload: vi.fn<FileUploaderProps['onUpload']>(), onAbort: vi.fn(), onChangeValue: vi.fn() };
  const sheet = { openActionSheet: vi.fn(), closeActionSheet: vi.fn() };
  const useField = vi.fn(() => useFileUploader({ id: 'cv', ...form }));
  const Field = () => {
    useField();
    return null;
  };
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => act(() => root.unmount()));
  act(() =>
    root.render(
      <ActionSheetContext value={sheet}>
        <Field />
      </ActionSheetContext>,
    ),
  );
  const read = () => useField.mock.results.at(-1)?.value as ReturnType<typeof useFileUploader>;

  read().onPressUpload();
  const [entry] = (sheet.openActionSheet.mock.lastCall?.[0] ?? []) as (ActionSheetItem & { onPress: () => void })[];
  await act(async () => entry?.onPress());
  const finish = () =>
    act(() => form.onUpload.mock.calls[0]?.[1].onSuccess?.({ fileName: 'report.pdf', fileNameHashed: 'a1.pdf' }));
  return { form, read, finish };
};

test('a file that was removed after its upload is not handed in', async () => {
  const { form, read, finish } = await pickDocument();
  finish();
  expect(form.onChangeValue.mock.lastCall).toMatchObject(['cv', { submitted: { fileUrl: 'a1.pdf' } }]);
  act(() => read().onPressDelete());
  expect(form.onChangeValue).toHaveBeenLastCalledWith('cv', undefined);
});

test('a cancelled file is aborted, and a late answer does not bring it back', async () => {
  const { form, read, finish } = await pickDocument();
  act(() => read().onPressAbort());
  finish();
  expect(form.onAbort).toHaveBeenCalledWith({ uri: picked.uri });
  expect(form.onChangeValue).toHaveBeenLastCalledWith('cv', undefined);
  expect(read().file).toBeUndefined();
});
