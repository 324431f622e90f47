import { expect } from 'vitest';
import { limitEngine } from './limitEngine.ts';

/**
 * The client's rules are tested with the dates that the phone reads; the local service keeps Node's own.
 * Functions that the phone lacks stay: Node's `fetch` calls some. Lint and journeys watch over those.
 */
if (expect.getState().testPath?.includes('/src/')) limitEngine({});
