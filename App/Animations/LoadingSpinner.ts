import { animation, ellipse, easings, group, moving, still, stroke, trim } from './pieces';

const ring = ellipse(0, 0, 52);

/** White on the brand's colour; begins and ends in the same picture. */
export const makeLoadingSpinner = () =>
  animation('LoadingSpinner', [64, 64], 84, [
    {
      name: 'Arc',
      placement: { position: still([32, 32]), rotation: moving([[0, 0], [84, 720]], easings.even) },
      shapes: [group([ring, stroke('#ffffff', 7)]), trim(still(0), moving([[0, 12], [42, 62], [84, 12]], easings.pulse))],
    },
    { name: 'Ring', placement: { position: still([32, 32]) }, shapes: [group([ring, stroke('#ffffff', 7, 28)])] },
  ]);
