import { html, Refusal } from '../answers';
import { media } from '../media/library';
import { foreign } from '../routing';

const articles = new Map([
  [
    'news',
    `<h1>Hamburg opens its doors</h1>
<p>Our third showroom has eight machines on the counter and a classroom behind it. Colleagues are welcome every Friday.</p>
<p><a href="canteen">What’s for lunch this week?</a></p>
<p>Reception: <a href="tel:+49405550100">+49 40 555 0100</a></p>`,
  ],
  [
    'canteen',
    `<h1>This week in the canteen</h1>
<ul><li>Monday: lentil stew</li><li>Wednesday: pumpkin risotto</li><li>Friday: fish from the harbour</li></ul>
<p><a href="news">Back to the news</a></p>`,
  ],
]);

/** A site of the company's own, which a page of the platform shows in place of widgets. */
export const intranetRoute = foreign.get('/intranet/:name', ({ params, platform }) => {
  const article = articles.get(params.name ?? '');
  if (!article) throw new Refusal(404, 'There is no such article');
  return html(`<!doctype html><html lang="en"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Inside Tidewell</title>
<style>
body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #22272e; }
header { padding: 12px 16px; background: #1f6f5c; color: #fff; font-weight: 600; }
main { max-width: 40em; margin: auto; padding: 16px; }
img { width: 100%; border-radius: 8px; }
h1 { font-size: 24px; line-height: 1.2; }
a { color: #1f6f5c; }
</style>
<header>Inside Tidewell</header>
<main><img src="${media(platform).pictures.showroom}" alt="">${article}</main>`);
});
