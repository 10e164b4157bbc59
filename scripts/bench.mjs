// Prints what the client costs: `npm run bench`, or `npm run bench store` for one part of it.
import { installBrowser } from './lib/browser.mjs';
import { installPackages } from './lib/install.mjs';

const parts = [
  'store',
  'firstScreen',
  'controls',
  'course',
  'discussion',
  'feed',
  'channels',
  'calendar',
  'slides',
  'leaderboard',
  'catalog',
  'offline',
  'histories',
  'bytecode',
];
const [wanted] = process.argv.slice(2);
if (wanted && !parts.includes(wanted))
  throw new Error(`Say which part to measure: ${parts.join(', ')}, or none for all`);

await installPackages();
await installBrowser();
for (const part of wanted ? [wanted] : parts) {
  // Only now: the packages may have been installed a moment ago.
  const { bench } = await import(`./bench/${part}.mjs`);
  await bench();
}
