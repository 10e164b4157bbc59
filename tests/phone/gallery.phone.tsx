import { setImmediate as rest } from 'node:timers/promises';

import { afterEach, expect, test } from '@jest/globals';
import { cleanupAsync, screen } from '@testing-library/react-native/pure';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ActionSheetProvider } from 'App/Components/Overlays/ActionSheet/ActionSheetProvider';
import { ModalDialogProvider } from 'App/Components/Overlays/ModalDialog/ModalDialogProvider';
import { SnackbarProvider } from 'App/Components/Overlays/Snackbar/SnackbarProvider';
import { storyGroups } from 'App/DevTools/Gallery/GalleryStories';
import { StateSheet } from 'App/DevTools/Gallery/StateSheet';

import { until } from './client';
import { draw } from './device/display';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, right: 0, bottom: 34, left: 0 } };

const isDrawn = () =>
  screen.getAllByTestId('story-area').every((area) => area.findAll(({ type }) => typeof type === 'string').length > 1);

afterEach(cleanupAsync);

test.each([...storyGroups])('draws every state of $name', async ({ stories }) => {
  for (const story of stories) {
    draw(
      <SafeAreaProvider initialMetrics={metrics}>
        <ActionSheetProvider>
          <SnackbarProvider>
            <ModalDialogProvider>
              <StateSheet story={story} />
            </ModalDialogProvider>
          </SnackbarProvider>
        </ActionSheetProvider>
      </SafeAreaProvider>,
    );
    await until(isDrawn, `${story.name} is not drawn`);
    // What is drawn is looked through a moment later.
    await rest();
    expect(screen.queryAllByTestId('broken-story')).toHaveLength(0);
    await cleanupAsync();
  }
});
