// Prints what the client costs: `npm run bench`, or `npm run bench store` for one part of it.
import { benchStore } from './bench/store.mjs';

/** Each prints its own lines. The time to the first screen and the size of the bytecode find their place here. */
const benches = { store: benchStore };

const [only] = process.argv.slice(2);
for (const [name, bench] of Object.entries(benches)) {
  if (!only || only === name) await bench();
}
