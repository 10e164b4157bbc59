import { launch } from 'App/Shell/launch';
import { AppRegistry } from 'react-native';

import { Root } from 'App/Shell/Root';

const ROOT_NAME = 'zelmo';

AppRegistry.registerComponent(ROOT_NAME, () => Root);
// The generated native projects start the component "main".
AppRegistry.registerComponent('main', () => Root);
launch(ROOT_NAME);
