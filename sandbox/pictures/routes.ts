import { svg } from '../answers';
import { anyone } from '../routing';
import { drawBadge } from './badge';
import { logo, mark, signInGround } from './branding';
import { drawCover } from './cover';
import { drawPortrait } from './portrait';

/** "/pictures/covers/cup-3.svg": the motif and the seed of `drawCover`, or of `drawBadge`. */
export const pictureRoutes = [
  anyone.get('/pictures/logo.svg', () => svg(logo)),
  anyone.get('/pictures/mark.svg', () => svg(mark)),
  anyone.get('/pictures/sign-in.svg', () => svg(signInGround)),
  anyone.get('/pictures/people/:id.svg', ({ params }) => svg(drawPortrait(Number(params.id)))),
  anyone.get('/pictures/covers/:motif-:seed.svg', ({ params }) =>
    svg(drawCover(params.motif ?? '', Number(params.seed))),
  ),
  anyone.get('/pictures/badges/:motif-:seed.svg', ({ params }) =>
    svg(drawBadge(params.motif ?? '', Number(params.seed))),
  ),
];
