import { easings, ellipse, group, moving, still, stroke, trim } from './pieces';
import { at, drawing, scene } from './scene';

const ring = ellipse(0, 0, 52);

/** White on the brand's colour; begins and ends in the same picture. */
export const LoadingSpinnerAnimation = () =>
  scene('LoadingSpinner', [64, 64], 84, [
    drawing(
      'Arc',
      at(32, 32, { rotation: moving([[0, 0], [84, 720]], easings.even) }),
      group([ring, stroke('#ffffff', 7)]),
      trim(still(0), moving([[0, 12], [42, 62], [84, 12]], easings.pulse)),
    ),
    drawing('Ring', at(32, 32), group([ring, stroke('#ffffff', 7, 28)])),
  ]);
