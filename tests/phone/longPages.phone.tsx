import { afterEach, expect, jest, test } from '@jest/globals';
import { cleanupAsync, render, screen } from '@testing-library/react-native/pure';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

import { FlowList } from 'App/Components/Lists/FlowList';
import { ParallaxLayout } from 'App/Pages/Layouts/Parallax';

import { until } from './client';

const screenSize = { x: 0, y: 0, width: 390, height: 844 };
const metrics = { frame: screenSize, insets: { top: 47, right: 0, bottom: 34, left: 0 } };
const LIST_TOP = 330;

const rows = Array.from({ length: 500 }, (_, index) => index);
const getHeight = (row: number) => 60 + (row % 3) * 30;
const getTop = (row: number) => rows.slice(0, row).reduce((top, above) => top + getHeight(above), 0);
const renderRow = (row: number) => <Text testID="row">{row}</Text>;
const getDrawnRows = () => screen.getAllByTestId('row').map((text) => Number(text.props.children));

const measureLayout = (_page: unknown, answer: (...place: number[]) => void) =>
  answer(0, LIST_TOP, screenSize.width, getTop(rows.length));

const tellLayout = (view: ReactTestInstance | null, layout: object): void =>
  view?.props.onLayout && typeof view.type === 'string'
    ? view.props.onLayout({ nativeEvent: { layout: { ...screenSize, ...layout } } })
    : tellLayout(view?.parent ?? null, layout);

afterEach(cleanupAsync);

test('rows in a tab follow the scrolling of the page to their end, and the page is not drawn again for it', async () => {
  const onEndReached = jest.fn();
  const renderTab = jest.fn(() => (
    <FlowList
      data={rows}
      keyExtractor={String}
      renderItem={renderRow}
      estimatedRowHeight={80}
      onEndReached={onEndReached}
    />
  ));
  const header = { title: 'Course', type: 'elearning', typeLabel: 'elearning', onBackPress: jest.fn() };
  const tabs = { tabs: [{ title: 'Content', render: renderTab }], activeTab: 0, onChangeTab: jest.fn() };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ParallaxLayout {...header} {...tabs} testID="page" />
    </SafeAreaProvider>,
  );
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const page = screen.getByTestId('page');
  // Nothing is laid out here, so the test tells the list where it stands and how high its rows are.
  for (const { instance } of page.findAll((view) => view.instance?.measureLayout))
    instance.measureLayout = measureLayout;
  for (const view of page.findAll(({ type, props }) => typeof type === 'string' && props.onLayout))
    tellLayout(view, {});
  renderTab.mockClear();

  const scrollTo = (row: number) =>
    until(() => {
      for (const text of screen.getAllByTestId('row')) {
        const drawn = Number(text.props.children);
        tellLayout(text, { y: getTop(drawn), height: getHeight(drawn) });
      }
      const contentSize = { ...screenSize, height: LIST_TOP + getTop(rows.length) };
      const contentOffset = { x: 0, y: LIST_TOP + getTop(row) };
      page.props.onScroll({ timeStamp: 0, nativeEvent: { contentOffset, contentSize, layoutMeasurement: screenSize } });
      return getDrawnRows().includes(row + 9);
    }, `Row ${row} is not drawn`);

  await scrollTo(250);
  expect(getDrawnRows().length).toBeLessThan(70);
  expect(onEndReached).not.toHaveBeenCalled();
  await scrollTo(490);
  expect(getDrawnRows()).not.toContain(250);
  expect(onEndReached).toHaveBeenCalled();
  expect(renderTab).not.toHaveBeenCalled();
});
