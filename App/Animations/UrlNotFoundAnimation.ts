import { figure } from './figures';
import { box, draw, easings, ellipse, fill, group, moving, paint, still, stroke } from './pieces';
import { BRAND_COLOR, INK, at, branded, drawing, object, scene } from './scene';
import { ground } from './scenery';

/** Rises into place while it appears. */
const rise = (start: number, from: readonly number[], to: readonly number[]) => ({
  position: moving([[start, from], [start + 48, to]], easings.settle),
  opacity: moving([[start, 0], [start + 48, 100]], easings.settle),
});

const nod = { anchor: still([0, 52.8321]), position: moving([[23.4, [104.5145, 79.8321]], [42.6, [104.5145, 80.8321]], [60.6, [104.51, 79.8321]]], easings.settle) };

const magnifier = object('Components/object/color/search-03', rise(4.8, [190.5145, 43.9518], [190.51, 21]), [
  branded(at(0, 0), group([ellipse(28, 25, 40), stroke(BRAND_COLOR, 7)]), draw(BRAND_COLOR, 9, 'M45,42l13,13')),
  drawing('Cross', at(0, 0), draw(INK, 4.5, 'M21,18l14,14M35,18l-14,14')),
  drawing('Glass', at(0, 0), group([ellipse(28, 25, 40), fill('#ffffff')])),
]);

const screen = object('Components/element/grey/403', rise(0.6, [189.5145, 156], [189.51, 92]), [
  object('icon/screen', at(0, 0), [
    drawing('Lines', at(0, 0), draw('#ffffff', 5, 'M13,35h36M13,48h22')),
    drawing('Buttons', at(0, 0), group([ellipse(11, 9, 5), ellipse(20, 9, 5), ellipse(29, 9, 5), fill('#ffffff')])),
    drawing('Bar', at(0, 0), paint('#bdbdbd', 'M0,18v-12c0,-3.3 2.7,-6 6,-6h54c3.3,0 6,2.7 6,6v12z')),
    drawing('Page', at(0, 0), group([box(0, 0, 66, 64, 6), fill('#e2e2e2')])),
  ]),
]);

const woman = figure({
  hair: 'long',
  skin: '#c98a62',
  frontArm: [[24, -12], [36, -24]],
  backArm: [[-26, -20], [-33, 5]],
  backLeg: [[36, -9], [36, 18]],
  frontLeg: [[44, -6], [46, 18]],
});
const size = { scale: still([130, 130]) };

/** A woman looks for an address that isn't there. */
export const UrlNotFoundAnimation = () =>
  scene('Layout/Illustration/url-not-found', [300, 204], 141.2, [
    object('Group', at(18.4855, 19), [
      magnifier,
      screen,
      object('Components/body/woman/top/10', at(59.7767, 65.4936), [woman.frontArm(58.7, 71.5, size), woman.top(58.7, 71.5, size)]),
      object('Head', nod, [woman.head(14, 110, size)]),
      object('Components/body/woman/botton/09', at(106.9618, 114), [woman.bottom(11.5, 23, size)]),
      drawing('Seat', at(50, 142), group([box(0, 0, 86, 31, 9), fill('#e2e2e2')])),
    ]),
    ground(),
  ]);
