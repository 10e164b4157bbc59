/*
 * Composes two figures, one handing a sheet to the other, with bubbles above and a plant and a
 * card behind. Parts are listed front to back, and a figure is placed piece by piece so that the
 * sheet can lie between its front arm and its body. The pieces of one figure need the same
 * position and scale, or it falls apart. All movement ends by frame 80 of 86.
 */
import { figure } from './figures';
import { box, draw, easings, ellipse, fill, group, moving, paint, still } from './pieces';
import { BRAND_COLOR, at, branded, drawing, object, scene } from './scene';
import { ground } from './scenery';

const LEAF =
  'M19,0C28,4 37.95,14 37.95,25C37.95,33 31.5,38.37 25.5,38.37C22,38.37 19.8,36.5 18,34C16.4,36.5 14.5,38.2 11.5,38.2C5,38.2 0,32 0,24C0,13 9,4 19,0z' +
  // Openings, through which the ground shows.
  'M24.49,23.18Q27,18.3 33.87,18.14Q31,23 24.49,23.18zM23.29,31.07Q28.5,29.9 32.32,34.19Q26.5,35 23.29,31.07zM23.11,13.15Q23.3,8.7 27.95,8.25Q27.5,12.6 23.11,13.15z' +
  'M14.26,20.63Q11.7,15.4 5.95,15.37Q8.4,20.4 14.26,20.63zM13.78,30.31Q9.5,29.8 6.79,33.77Q11.5,34.4 13.78,30.31z';

/**
 * Painted twice: in the grey of the leaves and, in front, in black at 6%, which sets it off from
 * them. It runs from 23.6165 to 44.9565 and so reaches half a unit into the pot, which begins at
 * 44.4565.
 */
const STEM = 'M0.2,0h0.9q0.9,10 0.74,21.34h-1.1q0.2,-11 -0.74,-21.34z';

const plant = object('object/plant/color/03', at(0, 125.3918), [
  drawing('Fill 32', at(6.0444, 55.6277), paint('#ffffff', 'M0,0q12.8,1.5 25.59,0v0.671q-12.8,1.5 -25.59,0z')),
  drawing('Fill 31', at(5.6486, 50.0682), paint('#ffffff', 'M0,0q12.4,1 24.89,0v0.671q-12.4,1 -24.89,0z')),
  drawing('Fill 30', at(5.648, 44.4565), paint('#e2e2e2', 'M0,0h26.5568l-3.2315,20.5153l-18.7529,-0.1933z')),
  drawing('Stroke 34', at(16.9954, 23.6165, { opacity: still(6) }), paint('#000000', STEM)),
  drawing('Stroke 34', at(16.9954, 23.6165), paint('#e3e3e3', STEM)),
  drawing('Fill 33', at(0, 0), paint('#e3e3e3', LEAF)),
]);

/**
 * The disc is centred at 5.313, half its diameter, so that its placement marks the upper left
 * corner as it does for a box.
 */
const card = object('element/grey/01', at(6.8224, 31.6977), [
  drawing('Stroke 29', at(7.2866, 8.0678), draw('#c4c4c4', 0.8559, 'M0,1.851L1.498,2.9966L4.0544,0')),
  drawing('Stroke 28', at(22.0807, 11.4839), draw('#ffffff', 1.4266, 'M0,0.3356h14.3287')),
  drawing('Stroke 27', at(22.0807, 6.2478), draw('#ffffff', 1.4266, 'M0,0.3356h30.6038')),
  drawing('Fill 26', at(4.2284, 4.3114), group([ellipse(5.313, 5.313, 10.6261), fill('#ffffff')])),
  drawing('Fill 25', at(0, 0), group([box(0, 0, 60.7579, 18.4025), fill('#e2e2e2')])),
]);

/**
 * Comes up from 12 units below in 30 frames and is fully visible after 22. The bubbles start at 4
 * and 26, so they rest from 34 and 56.
 */
const appear = (start: number, x: number, y: number) => ({
  position: moving([[start, [x, y + 12]], [start + 30, [x, y]]], easings.settle),
  opacity: moving([[start, 0], [start + 22, 100]], easings.settle),
});
/**
 * The movement belongs to the object, which carries sign and bubble along together. The tail
 * begins and ends at y 32, inside the box of height 34, so no gap shows.
 */
const bubble = (start: number, x: number, y: number, sign: string) =>
  object('Bubble', appear(start, x, y), [
    drawing('Sign', at(0, 0), paint('#ffffff', sign)),
    branded(at(0, 0), group([box(0, 0, 52, 34, 10), fill(BRAND_COLOR)]), paint(BRAND_COLOR, 'M14,32l-5,11l15,-11z')),
  ]);

/**
 * Points are relative to the figure's origin, with y growing downwards: arms lie above it and legs
 * below.
 */
const standing = { backArm: [[-20, -20], [-14, 0]], backLeg: [[-5, 31], [-7, 61]], frontLeg: [[7, 31], [8, 61]] } as const;
/**
 * At 98% the hand is at 146 + 36 * 0.98 = 181.3, close to the sheet's first x of 182.
 */
const giver = figure({ ...standing, hair: 'long', hairColor: '#6b4230', frontArm: [[20, -16], [36, -32]] });
const taker = figure({ ...standing, skin: '#8a5638', frontArm: [[20, -16], [34, -32]] });
/**
 * A negative width mirrors the taker, who then faces the giver. That hand is at 228 - 34 * 0.98 =
 * 194.7, within the sheet, 26 wide, when it arrives at 191.
 */
const [size, mirrored] = [{ scale: still([98, 98]) }, { scale: still([-98, 98]) }];

/** Two colleagues exchange what they know. */
export const OnboardingAnimation = () =>
  scene('Layout/Illustration/onboarding', [300, 204], 86, [
    bubble(4, 156, 12, 'M21,9l14,8l-14,8z'),
    bubble(26, 223, 3, 'M26,26c-14,-9 -8,-19 0,-12c8,-7 14,3 0,12z'),
    object('Group', at(52.1419, 7.5644), [plant, card]),
    giver.frontArm(146, 130, size),
    taker.frontArm(228, 130, mirrored),
    drawing(
      'Sheet',
      { position: moving([[0, [182, 88]], [50, [191, 88]], [80, [187, 88]]], easings.settle), rotation: moving([[0, -6], [50, 6], [80, 0]], easings.settle) },
      draw('#c4c4c4', 2.4, 'M-7,-8h14M-7,-1h14M-7,6h8'),
      group([box(-13, -16, 26, 32, 4), fill('#ffffff')]),
    ),
    giver.top(146, 130, size),
    giver.head(146, 130, size),
    giver.bottom(146, 130, size),
    taker.top(228, 130, mirrored),
    taker.head(228, 130, mirrored),
    taker.bottom(228, 130, mirrored),
    ground(),
  ]);
