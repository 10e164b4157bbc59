import { launch } from 'App/Shell/launch';
import { Root } from 'App/Shell/Root';
import { startStore } from 'App/Shell/startStore';

launch(() => {
  startStore();
  return Root;
});
