// Prints what the client costs: `npm run bench`, or `npm run bench store` for one part of it.
import { benchBytecode } from './bench/bytecode.mjs';
import { benchControls } from './bench/controls.mjs';
import { benchFirstScreen } from './bench/firstScreen.mjs';
import { benchStore } from './bench/store.mjs';

/** Each prints its own lines. */
const benches = { store: benchStore, screen: benchFirstScreen, controls: benchControls, bytecode: benchBytecode };

const [only] = process.argv.slice(2);
for (const [name, bench] of Object.entries(benches)) {
  if (!only || only === name) await bench();
}
