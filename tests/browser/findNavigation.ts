import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { Page } from 'playwright-core';

type Navigation = NavigationContainerRef<ParamListBase>;

/** Runs in the page. */
const findInTree = () => {
  const root = Object.entries(document.querySelector('#root') ?? {});
  const fibers = [root.find(([key]) => key.startsWith('__reactContainer$'))?.[1].stateNode.current];
  for (;;) {
    const { memoizedProps, sibling, child } = fibers.pop();
    if (memoizedProps?.value?.getRootState) return memoizedProps.value as Navigation;
    fibers.push(...[sibling, child].filter(Boolean));
  }
};

/** The client hands its navigation to nobody, but React's own tree has it: for screens that no link leads to. */
export const findNavigation = (page: Page) => page.evaluateHandle(findInTree);
