import 'App/Shell/runtime';
import { AppRegistry, Platform } from 'react-native';

import { Root } from 'App/Shell/Root';

const ROOT_NAME = 'zelmo';

AppRegistry.registerComponent(ROOT_NAME, () => Root);
// The generated native projects start the component "main".
AppRegistry.registerComponent('main', () => Root);

// A phone starts the component itself; a page has to be told where.
if (Platform.OS === 'web') {
  AppRegistry.runApplication(ROOT_NAME, { rootTag: document.getElementById('root') });
}
