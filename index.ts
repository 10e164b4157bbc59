import { launch } from 'App/Shell/launch';
import { Root } from 'App/Shell/Root';

launch(() => Root);
