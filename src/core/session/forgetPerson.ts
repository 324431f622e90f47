type Forget = () => void | Promise<void>;

/** Loads the file module on demand, because it may not have been used since the start. */
const forgetFiles = async () => (await import('@/platform/files')).files.clear();

const forgets = new Set<Forget>([forgetFiles]);

/**
 * Registers a function that runs at sign-out. Needed for all personal data outside the store and
 * the query cache, such as zustand stores, picked files and running timers.
 */
export function whenPersonLeaves(forget: Forget): void {
  forgets.add(forget);
}

let departures = 0;

/**
 * For code that uses personal data after waiting for a response. Returns a function that says
 * whether the person who was signed in at the call still is.
 */
export function rememberPerson(): () => boolean {
  const before = departures;
  return () => departures === before;
}

export async function forgetPerson(): Promise<void> {
  departures += 1;
  // An error in one function must not keep the others from running.
  await Promise.allSettled([...forgets].map(async (forget) => forget()));
}
