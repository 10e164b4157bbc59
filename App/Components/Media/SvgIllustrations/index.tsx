/*
 * Looks up a scene by name and wraps it in a function that draws it at a requested size and accent
 * colour. The accent is turned into a set of tones shared through context, so scenes take no
 * props. The fixed 320 by 200 viewBox lets scenes use the same coordinates at any output size.
 */
import type { ComponentType, ReactElement } from 'react';
import Svg from 'react-native-svg';

import { getOwn } from 'App/Utils/Basics/getOwn';

import { failures } from './scenesOfFailures';
import { nothing } from './scenesOfNothing';
import { people } from './scenesOfPeople';
import { things } from './scenesOfThings';
import { TonesContext, makeTones } from './tones';

/**
 * On a duplicate key the later spread wins silently, so a scene name must be unique across the
 * four groups.
 */
const scenes = { ...failures, ...nothing, ...people, ...things };

export type SvgName = keyof typeof scenes;

export type Illustration = (
  size: { width: number | string; height: number | string },
  accentColor: string,
) => ReactElement;

/** The drawing of a name, which can come from data; nothing when there is none. */
export const getSVGComponent = (name: string): Illustration | undefined => {
  const Scene = getOwn<ComponentType>(scenes, name);
  return (
    Scene &&
    (({ width, height }, accentColor) => (
      <Svg width={width} height={height} viewBox="0 0 320 200" aria-hidden>
        <TonesContext value={makeTones(accentColor)}>
          <Scene />
        </TonesContext>
      </Svg>
    ))
  );
};
