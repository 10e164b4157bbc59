import type { ViewStyle } from 'react-native';

import { Elevations } from 'App/Theme/Metrics';

const flat: ViewStyle = {};
const levels: Readonly<Record<number, ViewStyle>> = Object.fromEntries(
  Object.entries(Elevations).map(([level, shadow]) => [level, { ...shadow, shadowColor: '#101725' }]),
);

export const ElevationStyles = {
  /** Shadow of a surface that lies so many steps above its ground: 1, 1.5, 2, 4 or 6. */
  get: (level: number): ViewStyle => levels[level] ?? flat,
};
