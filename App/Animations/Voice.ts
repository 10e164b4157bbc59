import { backdrop } from './backdrop';
import { BRAND_COLOR, BRAND_LAYER, animation, ellipse, fill, group, moving, path, rectangle, still, stroke, type Layer } from './pieces';

const bar = (x: number, low: number, high: number, start: number): Layer => ({
  name: BRAND_LAYER,
  shapes: [group([rectangle(0, 0, 9, 60, 4.5), fill(BRAND_COLOR, 55)])],
  placement: {
    position: still([x, 96]),
    scale: moving([[0, [100, low]], [start, [100, low]], [start + 15, [100, high]], [start + 30, [100, low]], [start + 45, [100, high]], [start + 60, [100, low]]]),
  },
});

/** A microphone between bars that rise and fall as someone speaks. */
export const makeVoice = () =>
  animation('Voice', [300, 204], 110, [
    { name: 'Shine', shapes: [group([path([[141, 70], [141, 92]]), stroke('#ffffff', 4, 60)])] },
    { name: BRAND_LAYER, shapes: [group([rectangle(150, 82, 38, 66, 19), fill(BRAND_COLOR)])] },
    {
      name: 'Stand',
      shapes: [group([path([[120, 88, 0, 0, 0, 17], [150, 118, -17, 0, 17, 0], [180, 88, 0, 17]]), path([[150, 118], [150, 140]]), path([[132, 142], [168, 142]]), stroke('#2b3550', 6)])],
    },
    bar(96, 35, 90, 6),
    bar(78, 55, 120, 16),
    bar(60, 25, 60, 26),
    bar(204, 35, 100, 10),
    bar(222, 55, 115, 20),
    bar(240, 25, 55, 30),
    {
      name: BRAND_LAYER,
      shapes: [group([ellipse(0, 0, 130), fill(BRAND_COLOR, 10)])],
      placement: { position: still([150, 98]), scale: moving([[0, [90, 90]], [36, [112, 112]], [72, [90, 90]], [108, [90, 90]]]) },
    },
    backdrop,
  ]);
