import { easings, ellipse, fill, group, moving, outline, still, stroke, trim } from './pieces';
import { BRAND_COLOR, at, branded, drawing, object, scene } from './scene';

const swell = (start: number, top: number, end: number) => moving([[start, [100, 100]], [top, [120, 120]], [end, [100, 100]]], easings.pulse);

/** Stands at 63, 63 and grows from its centre. */
const disc = (diameter: number, start: number) => at(63, 63, { anchor: still([diameter / 2, diameter / 2]), scale: swell(start, 25.74, 64.176) });
const circle = (diameter: number, color: string, opacity?: number) => group([ellipse(diameter / 2, diameter / 2, diameter), fill(color, opacity)]);

/** A badge that swells once while its tick is drawn. The start of the app waits for its end. */
export const DoneAnimation = () =>
  scene('Done', [170, 170], 77, [
    object('Done', at(22, 22), [
      drawing(
        '#Thick',
        at(63.165, 63.11, { anchor: still([27.165, 18.11]), scale: swell(3.024, 28.596, 67.2) }),
        group([...outline('M0,18.11L18.11,36.22L54.33,0'), { ...stroke('#ffffff', 7.683), lc: 1, lj: 1, ml: 4 }]),
        trim(still(0), moving([[13.206, 0], [51.408, 100]], easings.settle)),
      ),
      branded(disc(110, 4.368), circle(110, BRAND_COLOR)),
      drawing('Ellipse 9', disc(126, 0), circle(126, '#ffffff', 15)),
      branded(disc(126, 0), circle(126, BRAND_COLOR)),
    ]),
  ]);
