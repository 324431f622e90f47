type Forget = () => void | Promise<void>;

const forgets = new Set<Forget>();

/**
 * Whoever keeps something of the signed-in person outside the store and the query cache (a state
 * holder, picked files, a running timer) says here how to drop it. Signing out runs them all.
 */
export function whenPersonLeaves(forget: Forget): void {
  forgets.add(forget);
}

export async function forgetPerson(): Promise<void> {
  // One that fails must not save the others.
  await Promise.allSettled([...forgets].map(async (forget) => forget()));
}
