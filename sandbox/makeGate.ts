/** A promise that a test settles, as for `sandbox.disturb(…, { until: gate.isOpen })`. */
export const makeGate = () => {
  let open!: () => void;
  const isOpen = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { isOpen, open };
};
