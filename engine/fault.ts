/** Where faults go. One handler, timer or step that throws stops neither the frame nor the others. */
export const faults = {
  report: (error: unknown) => console.error(error),
};

/** calls one step of the game */
export function attempt<Args extends unknown[]>(fn: (...args: Args) => void, owner: unknown, ...args: Args) {
  try {
    fn.apply(owner, args);
  } catch (error) {
    faults.report(error);
  }
}

const told = new Set<string>();
/** says once that something is missing, whose place a stand-in takes */
export function missing(what: string) {
  if (told.has(what)) return;
  told.add(what);
  console.warn(`missing: ${what}`);
}
