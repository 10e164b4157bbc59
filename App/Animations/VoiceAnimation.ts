import { box, draw, ellipse, fill, group, moving } from './pieces';
import { BRAND_COLOR, INK, at, branded, drawing, inked, scene } from './scene';
import { ground } from './scenery';

/** Rises twice from `low` to `high` percent of its height. */
const bar = (x: number, low: number, high: number, start: number) => {
  const loudness = [low, high, low, high, low].map((percent, index) => [start + index * 15, [100, percent]] as const);
  return branded(at(x, 96, { scale: moving(loudness) }), group([box(-4.5, -30, 9, 60, 4.5), fill(BRAND_COLOR, 55)]));
};

/** A microphone between bars that rise and fall as someone speaks. */
export const VoiceAnimation = () =>
  scene('Voice', [300, 204], 110, [
    drawing('Shine', at(0, 0), draw('#ffffff', 4, 'M141,70v22', 60)),
    branded(at(0, 0), group([box(131, 49, 38, 66, 19), fill(BRAND_COLOR)])),
    inked(at(0, 0), draw(INK, 6, 'M120,88C120,105 133,118 150,118C167,118 180,105 180,88M150,118v22M132,142h36')),
    bar(96, 35, 90, 6),
    bar(78, 55, 120, 16),
    bar(60, 25, 60, 26),
    bar(204, 35, 100, 10),
    bar(222, 55, 115, 20),
    bar(240, 25, 55, 30),
    branded(at(150, 98, { scale: moving([[0, [90, 90]], [36, [112, 112]], [72, [90, 90]], [108, [90, 90]]]) }), group([ellipse(0, 0, 130), fill(BRAND_COLOR, 10)])),
    ground(),
  ]);
