/*
 * Composes a phone with a turning gear behind a building site of two cones and a barrier. The site
 * is one object, and its parts are placed relative to it: the large cone's 160.4302 plus 25.8472
 * puts it at 186.2774 in the scene. Everything is listed front to back, so the barrier stands
 * between the cones. Barrier and phone are built once when the module loads, the cones at each
 * call.
 */
import { box, easings, ellipse, fill, group, moving, paint, still, stroke } from './pieces';
import { BRAND_COLOR, INK, at, branded, drawing, inked, object, scene } from './scene';
import { ground } from './scenery';

/** Falls the last few steps to where it stands. */
const cone = (x: number, y: number, size: number, start: number) =>
  object(
    'cone',
    {
      position: moving([[start, [x, y - 26]], [start + 26, [x, y]]], easings.settle),
      opacity: moving([[start, 0], [start + 14, 100]], easings.settle),
      scale: still([size, size]),
    },
    [
      drawing(
        'Vector 11',
        at(0.0637, 22.4971, { opacity: still(29.87) }),
        paint('#000000', 'M6.9,-0.5Q17.5,4.4 27.92,-0.5L32.3,0.65Q32.9,1 32.3,1.4L23.3,6.5Q22.5,6.9 21.6,6.65L0.4,3.2Q-0.4,2.8 0.4,2.4z'),
      ),
      drawing('Vector 10', at(10.72, 10.0429), paint('#ffffff', 'M1.27,0Q6.6,2 11.86,0L13.04,2.9Q6.5,5.3 0,2.9z')),
      drawing('Vector 9', at(7.9179, 16.7878), paint('#ffffff', 'M1.23,0Q9.5,2.1 17.71,0L18.92,3.1Q9.5,7 0,3.1z')),
      branded(
        at(0, 0),
        paint(BRAND_COLOR, 'M16.07,0.35Q17.14,-0.35 18.21,0.35L27.98,22L32.3,23.15Q32.9,23.5 32.3,23.9L23.3,28.9Q22.5,29.3 21.6,29.05L0.4,25.6Q-0.4,25.2 0.4,24.8L6.96,22z'),
      ),
    ],
  );

/**
 * The planks come first and cover the start of the darker patches, which in turn lie on the posts.
 * The upper patches run from 6.74 to 18.57 and the plank ends near 15.7, so a strip of almost 3
 * units shows as its shadow. Moving a plank means moving its patches too.
 */
const barrier = object('Components/object/grey/construction', at(120.7971, 127.1518), [
  drawing('Fill 40', at(1.2082, 26.2974), paint('#cecece', 'M0,0h57.11v7.2h-57.11z')),
  drawing('Fill 30', at(0, 4.1293), paint('#cecece', 'M0,0l59.52,0.26v11.38l-59.52,-0.26z')),
  drawing('Fill 28', at(47.518, 33.3554), paint('#bdbdbd', 'M0,0h5.97l0.56,3.94h-5.97z')),
  drawing('Fill 26', at(43.4393, 6.7435), paint('#bdbdbd', 'M0,0h5.97l1.78,11.83h-5.97z')),
  drawing('Fill 24', at(42.5148, 0), paint('#cecece', 'M0,0h5.97l6.42,42.57h-5.97z')),
  drawing('Fill 20', at(5.3532, 33.4401), paint('#bdbdbd', 'M0.53,0h5.97l-0.53,3.82h-5.97z')),
  drawing('Fill 18', at(8.2079, 6.7435), paint('#bdbdbd', 'M1.78,0h5.97l-1.78,11.83h-5.97z')),
  drawing('Fill 16', at(4.5554, 0.1376), paint('#cecece', 'M6.59,0h5.97l-6.59,42.22h-5.97z')),
]);

/**
 * Angles in degrees, 45 apart. The gear turns by 270, six of these steps, and so comes to rest
 * looking as it did at the start.
 */
const TEETH = [0, 45, 90, 135, 180, 225, 270, 315];
/**
 * Gear and lines are centred on x 34, half the width of 68: the long line, for one, at 12 + 44 /
 * 2. The screen comes last because a stroke straddles its edge, and a screen in front would hide
 * the inner half of the outline.
 */
const phone = object('Phone', at(102, 28), [
  drawing(
    'Gear',
    at(34, 48, { rotation: moving([[0, 0], [110, 270]], easings.settle) }),
    group([ellipse(0, 0, 11), fill('#ffffff')]),
    group([ellipse(0, 0, 27), fill('#bdbdbd')]),
    ...TEETH.map((turn) => group([box(-3.5, -19, 7, 8, 2), fill('#bdbdbd')], { rotation: still(turn) })),
  ),
  drawing('Lines', at(0, 0), group([box(12, 81, 44, 6, 3), box(20, 94, 28, 6, 3), box(25, 2, 18, 4, 2), fill('#e2e2e2')])),
  inked(at(0, 0), group([box(0, 0, 68, 144, 10), stroke(INK, 5)])),
  drawing('Screen', at(0, 0), group([box(0, 0, 68, 144, 10), fill('#ffffff')])),
]);

/** A phone stands behind a small building site; its gear turns and comes to rest. */
export const MobileWorkInProgressAnimation = () =>
  scene('Layout/Illustration/mobile-work-in-progress', [300, 204], 119, [
    object('elem', at(25.8472, 6.8845), [cone(160.4302, 141.0301, 141.16, 14), barrier, cone(33.2093, 138.9131, 100, 6)]),
    phone,
    ground(),
  ]);
