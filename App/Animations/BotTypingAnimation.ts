/*
 * Composes a scene of 130 frames from drawings listed front to back, with the ground last. The
 * three dots and the eyes move by keyframes worked out above the scene, while the other parts keep
 * their place.
 */
import { box, draw, ellipse, fill, group, moving, paint } from './pieces';
import { BRAND_COLOR, INK, at, branded, drawing, scene } from './scene';
import { ground } from './scenery';

const dot = (index: number) => {
  const [x, start] = [194 + index * 17, 10 + index * 9];
  // Each dot hops twice, 60 frames apart. The third starts at 28 and gets keyframes at 28, 40, 52,
  // 88, 100 and 112; it rests from 52 to 88 because both hold the same position.
  const hops = [start, start + 60].flatMap((frame) => [[frame, [x, 78]], [frame + 12, [x, 69]], [frame + 24, [x, 78]]] as const);
  return branded({ position: moving(hops) }, group([ellipse(0, 0, 10), fill(BRAND_COLOR)]));
};
/**
 * Only the height shrinks, to a tenth at frames 54 and 114. The eyes are drawn around their own
 * origin, so they close towards their middle.
 */
const blink = moving([50, 110].flatMap((frame) => [[frame, [100, 100]], [frame + 4, [100, 10]], [frame + 8, [100, 100]]] as const));

/** A robot blinks while three dots tell that it writes. */
export const BotTypingAnimation = () =>
  scene('BotTyping', [300, 204], 130, [
    dot(0),
    dot(1),
    dot(2),
    drawing('Bubble', at(0, 0), group([box(169, 52, 84, 48, 14), fill('#ffffff')]), paint('#ffffff', 'M178,94L170,112L194,99z')),
    drawing('Eyes', at(110, 118, { scale: blink }), group([ellipse(-15, 0, 10), ellipse(15, 0, 10), fill('#ffffff')])),
    drawing('Mouth', at(0, 0), draw('#ffffff', 3.5, 'M101,134q9,7.5 18,0')),
    drawing('Face', at(0, 0), group([box(76, 102, 68, 44, 15), fill(INK)])),
    branded(at(0, 0), group([box(65, 91, 90, 66, 22), ellipse(110, 77, 13), fill(BRAND_COLOR)]), draw(BRAND_COLOR, 5, 'M110,80v14')),
    branded(at(0, 0), group([box(56, 111, 108, 26, 9), fill(BRAND_COLOR, 55)])),
    ground(),
  ]);
