import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { VideoFileView } from '../VideoFileView';

/** A video that the learner has picked, to be watched before it is shared. */
export const SimpleVideoScreen = ({ route }: ScreenProps<typeof Screen.SIMPLE_VIDEO>) => (
  <VideoFileView uri={route.params.uri} homeIcon="close" />
);
