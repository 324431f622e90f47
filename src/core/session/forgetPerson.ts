type Forget = () => void | Promise<void>;

/** Signing out may be the first thing since the start that has to do with files. */
const forgetFiles = async () => (await import('@/platform/files')).files.clear();

const forgets = new Set<Forget>([forgetFiles]);

/**
 * Whoever keeps something of the signed-in person outside the store and the query cache (a zustand
 * store, picked files, a running timer) says here how to drop it. Signing out runs them all.
 */
export function whenPersonLeaves(forget: Forget): void {
  forgets.add(forget);
}

export async function forgetPerson(): Promise<void> {
  // One that fails must not save the others.
  await Promise.allSettled([...forgets].map(async (forget) => forget()));
}
