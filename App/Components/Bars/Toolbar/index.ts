import { DefaultToolbar } from './DefaultToolbar';
import { SearchToolbar } from './SearchToolbar';

export { DefaultToolbar } from './DefaultToolbar';
export type { DefaultToolbarProps } from './DefaultToolbar';
export { SearchToolbar } from './SearchToolbar';
export type { SearchToolbarProps } from './SearchToolbar';
export type { HomeIcon, ToolbarAction } from './types';

export const Toolbar = { Default: DefaultToolbar, Search: SearchToolbar };
