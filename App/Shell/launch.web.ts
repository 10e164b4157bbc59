import { AppRegistry } from 'react-native';

/** A page has to be told what to draw, and where. */
export const launch = (rootName: string) =>
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
