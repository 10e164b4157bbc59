import { expect, it, vi } from 'vitest';

import { NavigationHelper } from 'App/Pages/Links/NavigationHelper';

import {
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel,
  generateBoxLayoutViewModelFromImageWidgetModel,
} from './contentModels';
import { gridLayoutViewModelAreEqual } from './layoutModelEquality';
import { getLayoutParams } from './layoutParams';
import { getEffectiveWidth } from './useLayoutParams';

it.each([
  [320, 2, 136],
  [360, 2, 156],
  [440, 3, 125.33],
  [719, 5, 124.6],
  [720, 4, 166],
  [1280, 4, 166],
])('a window %i wide has %i columns of cards %f wide', (window, columns, width) => {
  const { grid, card, streams } = getLayoutParams(window);
  expect([grid.cardsForColumn, streams.cardsForStream, Number(card.width.toFixed(2))]).toEqual([
    columns,
    columns,
    width,
  ]);
  expect(columns * card.width + (columns - 1) * card.separator.width).toBeCloseTo(grid.width);
});

it('takes the width to be while a device is being turned, but not that of a shared screen', () => {
  const screen = { width: 400, height: 800 };
  expect(getEffectiveWidth({ width: 800, height: 400 }, screen, 'PORTRAIT')).toBe(400);
  expect(getEffectiveWidth({ width: 800, height: 400 }, screen, undefined)).toBe(800);
  expect(getEffectiveWidth({ width: 500, height: 1000 }, { width: 1300, height: 1000 }, 'LANDSCAPE-LEFT')).toBe(500);
});

it('leaves a grid as it is when only its own handlers are new', () => {
  const grid = { cardsUUID: '1', cards: [], filterHeaderProps: { items: 3 } };
  expect(gridLayoutViewModelAreEqual(grid, { ...grid, filterHeaderProps: { items: 3 } })).toBe(true);
  expect(gridLayoutViewModelAreEqual(grid, { ...grid, filterHeaderProps: { items: 4 } })).toBe(false);
  expect(gridLayoutViewModelAreEqual(grid, { ...grid, cardsUUID: '2' })).toBe(false);
});

it('follows the links of a picture and of a box inside the app, unless their settings say otherwise', () => {
  const open = vi.spyOn(NavigationHelper, 'openInternalOrExternalLink').mockResolvedValue();
  const context = {
    navigationParams: { navigation: { dispatch: vi.fn() } },
    aliasDomain: 'https://academy.example',
    menuItems: [],
    setRootScreen: vi.fn(),
    offlineMode: false,
    showModalDialog: vi.fn(),
    hideModalDialog: vi.fn(),
  };
  const settings = {
    widgetTitle: '',
    showButton: true,
    showTitle: true,
    showSubtitle: false,
    title: 'Hello',
    destinationUrl: '/learn/mycourses',
  };
  const image = generateBoxLayoutViewModelFromImageWidgetModel({ ...context, currentModel: settings });
  image.onPress?.();
  expect(open.mock.lastCall?.[0]).toMatchObject({ destinationUrl: '/learn/mycourses', openInANewTabWindow: false });
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel({ ...context, currentModel: settings }).button?.onPress();
  expect(open.mock.calls).toEqual([open.mock.calls[0], open.mock.calls[0]]);
  expect(
    generateBoxLayoutViewModelFromImageWidgetModel({
      ...context,
      currentModel: { ...settings, destinationUrl: undefined },
    }).onPress,
  ).toBeUndefined();
});
