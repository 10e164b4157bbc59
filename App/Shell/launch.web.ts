// Loads the parts of the program that are split off, and the changes while developing.
import 'expo';
import { AppRegistry } from 'react-native';

/** A page has to be told what to draw, and where. */
export const launch = (rootName: string) =>
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
