import { describe, expect, it } from 'vitest';

import { builtInProps, getBuiltInPageTitle, screenFromHomePage } from './BuiltInPages';
import { BuiltInPageId } from './Screens';

describe('built-in pages', () => {
  it('makes a new page at every call', () => {
    const [one, other] = [builtInProps(BuiltInPageId.CATALOG_PAGEID), builtInProps(BuiltInPageId.CATALOG_PAGEID)];
    expect(one.UUID).not.toBe(other.UUID);
    expect({ ...one, UUID: '' }).toEqual({ ...other, UUID: '' });
  });

  it('takes its title from the menu where the menu has the page', () => {
    const menu = [
      { code: 'course_catalog', label: 'Academy' },
      { code: '', label: 'Nowhere' },
    ];
    expect(getBuiltInPageTitle(BuiltInPageId.CATALOG_PAGEID, menu)).toBe('Academy');
    expect(getBuiltInPageTitle(BuiltInPageId.CATALOG_PAGEID)).toBe(
      builtInProps(BuiltInPageId.CATALOG_PAGEID).header.title,
    );
    expect(getBuiltInPageTitle(BuiltInPageId.EMPTY_PAGEID, menu)).toBe('');
  });

  it('knows nothing of names that only every object has', () => {
    expect(builtInProps('constructor')).toBeUndefined();
    expect(screenFromHomePage('toString')).toBeUndefined();
    expect(screenFromHomePage('course_catalog')).toBeUndefined();
    expect(screenFromHomePage('my_courses')?.selectedPage).toBe(BuiltInPageId.MY_COURSE_AND_LP_PAGEID);
  });
});
