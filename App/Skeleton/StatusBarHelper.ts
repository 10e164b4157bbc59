import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** Light icons on dark grounds, dark icons on light ones. */
export const getStatusBarIcons = (ground: string): 'light' | 'dark' =>
  ColorsHelper.readableOn(ground) === ColorsHelper.readableOn('#000000') ? 'light' : 'dark';
