import { AppRegistry } from 'react-native';

import { Root } from 'App/Shell/Root';

AppRegistry.registerComponent('zelmo', () => Root);
