/*
 * Composes a looping scene of 130 frames in which a robot blinks while three dots hop in its
 * speech bubble. Layers are listed front to back: the dots must precede the bubble, and the eyes
 * and mouth the face, or they would be hidden. Dots and eyes carry keyframes of their own; the
 * rest stands still.
 */
import { backdrop } from './backdrop';
import { BRAND_COLOR, BRAND_LAYER, animation, ellipse, fill, group, moving, path, rectangle, still, stroke, type Layer } from './pieces';

const dot = (index: number): Layer => {
  // Dots stand 17 apart and start 9 frames after one another, so the hop runs through them as a
  // wave. The last one has x 228 and start 28; its second hop ends at 28 + 84 = 112, before the
  // scene does.
  const [x, start] = [194 + index * 17, 10 + index * 9];
  return {
    name: BRAND_LAYER,
    shapes: [group([ellipse(0, 0, 10), fill(BRAND_COLOR)])],
    placement: {
      position: moving([[start, [x, 78]], [start + 12, [x, 69]], [start + 24, [x, 78]], [start + 60, [x, 78]], [start + 72, [x, 69]], [start + 84, [x, 78]]]),
    },
  };
};

/** A robot blinks while three dots tell that it writes. */
export const makeBotTyping = () =>
  animation('BotTyping', [300, 204], 130, [
    dot(0),
    dot(1),
    dot(2),
    {
      name: 'Bubble',
      shapes: [group([rectangle(211, 76, 84, 48, 14), fill('#ffffff')]), group([path([[178, 94], [170, 112], [194, 99]], true), fill('#ffffff'), stroke('#ffffff', 2)])],
    },
    {
      name: 'Eyes',
      shapes: [group([ellipse(-15, 0, 10), ellipse(15, 0, 10), fill('#ffffff')])],
      placement: { position: still([110, 118]), scale: moving([[50, [100, 100]], [54, [100, 10]], [58, [100, 100]], [110, [100, 100]], [114, [100, 10]], [118, [100, 100]]]) },
    },
    { name: 'Mouth', shapes: [group([path([[101, 134, 0, 0, 6, 5], [119, 134, -6, 5]]), stroke('#ffffff', 3.5)])] },
    { name: 'Face', shapes: [group([rectangle(110, 124, 68, 44, 15), fill('#2b3550')])] },
    {
      name: BRAND_LAYER,
      shapes: [group([rectangle(110, 124, 90, 66, 22), ellipse(110, 77, 13), fill(BRAND_COLOR)]), group([path([[110, 80], [110, 94]]), stroke(BRAND_COLOR, 5)])],
    },
    { name: BRAND_LAYER, shapes: [group([rectangle(110, 124, 108, 26, 9), fill(BRAND_COLOR, 55)])] },
    backdrop,
  ]);
