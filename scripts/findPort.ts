/*
 * Listens on port 0, for which the system picks a free one.
 */
import { createServer } from 'node:net';

/** Finds a free port. */
export const findPort = () =>
  new Promise<number>((resolve) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const address = probe.address();
      // Resolves after closing, so that the caller can listen there.
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });
