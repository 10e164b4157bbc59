import { format } from 'node:util';

const complaints = new Set<string>();

/** Something that a phone would crash on or warn of; it fails the running test. */
export const complain = (...parts: unknown[]) => void complaints.add(format(...parts));

export const hasComplaints = () => complaints.size > 0;

/** A test that expects a complaint takes it out. */
export const takeComplaints = () => {
  const taken = [...complaints];
  complaints.clear();
  return taken;
};

// Some routes take functions on purpose; the navigation state is never saved.
const warn = (...parts: unknown[]) => {
  if (!String(parts[0]).startsWith('Non-serializable values were found')) complain(...parts);
};

export const watchConsole = () => Object.assign(console, { error: complain, warn });
