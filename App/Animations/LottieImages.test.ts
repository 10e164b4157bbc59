import { expect, it } from 'vitest';

import { LottieImages, getAnimation } from './LottieImages';
import { outline } from './pieces';

it('has a document for each name, as long and as large as its screens expect', () => {
  const sizes = Object.keys(LottieImages).map((name) => {
    const document = getAnimation(name);
    return [name, document?.w, document?.h, document?.op];
  });
  expect(sizes).toEqual([
    ['BotTyping', 300, 204, 130],
    ['Done', 170, 170, 77],
    ['EmailSent', 300, 204, 300],
    ['EnjoyInformalLearning', 300, 204, 86],
    ['LoadingSpinner', 64, 64, 84],
    ['PlaneMode', 300, 204, 129.2],
    ['PlatformUrl', 390, 265, 99.2],
    ['UrlNotFound', 300, 204, 141.2],
    ['Voice', 300, 204, 110],
    ['WellDone', 300, 204, 149.6],
    ['MobileWorkInProgress', 300, 204, 119],
  ]);
  expect(getAnimation('toString')).toBeUndefined();
});

it('reads SVG paths: relative and absolute points, several outlines, curves with handles', () => {
  expect(outline('M10,10h5v-5zl2,2M0,0C1,0 2,1 2,2')).toEqual([
    { ty: 'sh', ks: { a: 0, k: { c: true, v: [[10, 10], [15, 10], [15, 5]], i: [[0, 0], [0, 0], [0, 0]], o: [[0, 0], [0, 0], [0, 0]] } } },
    { ty: 'sh', ks: { a: 0, k: { c: false, v: [[10, 10], [12, 12]], i: [[0, 0], [0, 0]], o: [[0, 0], [0, 0]] } } },
    { ty: 'sh', ks: { a: 0, k: { c: false, v: [[0, 0], [2, 2]], i: [[0, 0], [0, -1]], o: [[1, 0], [0, 0]] } } },
  ]);
});
