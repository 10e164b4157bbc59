import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import type { OptionalFilter, SortValue } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';
import * as Filters from 'App/Utils/Filters/OptionalFilters';

import { chooseItem, findSortingOption, getClearedFilter, toSort } from './filterChoices';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const getChosen = ({ items }: OptionalFilter) => items.filter(({ checked }) => checked).map(({ value }) => value);
const getValues = ({ items }: OptionalFilter) => items.map(({ value }) => value);

describe('filters that widgets offer', () => {
  test('a value chosen in advance counts as a filter; a value that is no text chooses nothing', () => {
    expect(getChosen(Filters.availableFromRadioFilter())).toEqual(['any']);
    expect(isFilterActive({ optional: [Filters.availableFromRadioFilter()] })).toBe(false);
    const week = Filters.availableFromRadioFilter('week');
    expect(getChosen(week)).toEqual(['week']);
    expect(isFilterActive({ optional: [week] })).toBe(true);
    expect(getChosen(Filters.formalStatusCheckBoxFilter('0'))).toEqual(['0']);
    expect(getChosen(Filters.formalStatusCheckBoxFilter(0))).toEqual([]);
  });

  test('types by number, channels and skills by what the platform says', () => {
    expect(getValues(Filters.formalTypeCheckBoxFilter(false))).toEqual(['1', '2', '3', '4']);
    expect(getValues(Filters.formalTypeCheckBoxFilter(true))).toEqual(
      Array.from({ length: 13 }, (_, index) => String(index + 1)),
    );
    expect(getValues(Filters.channelsCheckBoxFilterForMyCourseAndLpWidget([]))).toEqual(['0']);
    expect(
      Filters.areasOfImprovementCheckBoxFilterForKestruneWidget([{ id: '7', name: 'public Speaking' }]).items[0]?.name,
    ).toBe('Public Speaking');
  });

  test('the week ends on Saturday, also in another year', () => {
    vi.setSystemTime(new Date(2021, 11, 30, 12));
    expect(getValues(Filters.deadLineRadioFilterForMyCourseAndLpWidget()).slice(2)).toEqual([
      '2022-01-01 23:59:59',
      '2021-12-31 23:59:59',
      '2021-12-31 23:59:59',
    ]);
  });
});

describe('choices in the sheet', () => {
  test('one choice of a radio group, even where two have the same value; any number of checkboxes', () => {
    vi.setSystemTime(new Date(2021, 11, 6, 12));
    const deadline = chooseItem(Filters.deadLineRadioFilterForMyCourseAndLpWidget(), 3);
    expect(deadline.items.map(({ checked }) => checked)).toEqual([false, false, false, true, false]);

    const status = Filters.formalStatusCheckBoxFilter();
    expect(getChosen(chooseItem(chooseItem(status, 2), 0))).toEqual(['0', '2']);
    expect(getChosen(chooseItem(chooseItem(status, 2), 2))).toEqual([]);
    expect(getChosen(status)).toEqual([]);
  });

  test('clearing leaves the default choices and whatever else the widget keeps with its filter', () => {
    const optional = [
      chooseItem(Filters.durationRadioFilter(), 2),
      chooseItem(Filters.formalStatusCheckBoxFilter(), 1),
    ];
    const filter = { searchText: 'safety', categoryId: '4', optional };
    const cleared = getClearedFilter(filter);
    expect(cleared).toMatchObject({ categoryId: '4', searchText: undefined });
    expect(cleared.optional?.map(getChosen)).toEqual([['all'], []]);
    expect([isFilterActive(filter), isFilterActive(cleared), isFilterActive({ searchText: 'a' })]).toEqual([
      true,
      false,
      true,
    ]);
  });

  test.each<[Partial<SortValue>, string]>([
    [{ attribute: 'enrolled_date', direction: 'desc' }, 'enrolled_date_desc'],
    [{ attribute: 'item_code', direction: 'asc' }, 'item_code-asc'],
    [{ attribute: 'recency' }, 'recency'],
    [{ attribute: 'unknown' }, 'item_id-desc'],
    [{}, 'item_name-asc'],
  ])('the sort %j is the option %s', (sort, key) => {
    const options = ['item_id-desc', 'item_name-asc', 'item_code-asc', 'enrolled_date_desc', 'recency'].map(
      (option) => ({ key: option, value: option }),
    );
    expect(findSortingOption(options, sort)?.key).toBe(key);
  });

  test('a sort is reported with a direction only when a hyphen parts it off', () => {
    expect(['item_code-asc', 'enrolled_date_desc'].map(toSort)).toEqual([
      { attribute: 'item_code', direction: 'asc' },
      { attribute: 'enrolled_date_desc' },
    ]);
  });
});
