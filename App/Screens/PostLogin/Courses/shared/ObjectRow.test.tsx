// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { expect, onTestFinished, test, vi } from 'vitest';

import type { ListAvatarItemProps } from 'App/Components/Lists/ListAvatarItem';
import { toCourseImported } from 'App/Mappers/Course/mappers';
import type { StoreAction } from 'App/Store/core/action';
import { createAppStore } from 'App/Store/createAppStore';
import { updateLosCompleted, updateProgressLo } from 'App/Store/Download/actions';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import { ObjectRow } from './ObjectRow';

const drawn = vi.hoisted((): ListAvatarItemProps[] => []);
vi.mock('App/Components/Lists/ListAvatarItem', () => ({
  ListAvatarItem: (props: ListAvatarItemProps) => void drawn.push(props),
}));

const tree = [1, 2, 3].map((id) => ({ id, name: `Object ${id}`, type: 'video' }));
const course = toCourseImported(
  { id: 7, name: '', type: 'elearning', instructors: [], tree, background_image: {}, enter_status: { status: 'play' } },
  noCdnAccess,
);
const context = { course, isOfflineMode: false, opensAnyRow: false };
const actions = { open: vi.fn(), pressDownload: vi.fn(), openMenu: vi.fn(), tellNotPlayable: vi.fn() };
const report = (status: object) =>
  updateProgressLo('7', '2', { 2: { preparing: false, error: false, progress: 0, ...status } });

test('a download shows on its own row and draws no other', () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const { store } = createAppStore();
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => act(() => root.unmount()));
  act(() =>
    root.render(
      <Provider store={store}>
        {course.tree.map((node) => (
          <ObjectRow key={node.loId} node={node} context={context} downloadOffer="usualTypes" actions={actions} />
        ))}
      </Provider>,
    ),
  );
  expect(drawn).toHaveLength(3);
  const getDrawnAfter = (action: StoreAction) => {
    drawn.length = 0;
    act(() => void store.dispatch(action));
    return drawn;
  };

  const title = 'Object 2';
  expect(getDrawnAfter(report({ preparing: true }))).toMatchObject([{ title, spinner: true }]);
  expect(getDrawnAfter(report({ progress: 0.4 }))).toMatchObject([{ title, showProgress: true, progress: 0.4 }]);
  expect(getDrawnAfter(report({ error: true }))).toMatchObject([{ title, showProgress: false, leftIcon: 'alert' }]);
  expect(getDrawnAfter(updateLosCompleted('7', '2'))).toMatchObject([{ title, leftIcon: 'phone' }]);
});
