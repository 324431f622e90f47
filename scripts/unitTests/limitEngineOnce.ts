import { limitEngine } from '../phoneEngine/limitEngine.ts';

/**
 * The client's rules are tested with the dates that the phone reads. Functions that the phone lacks
 * stay: Node's `fetch` calls some. Lint and journeys watch over those.
 */
const limited: { isEngineLimited?: boolean } = globalThis;
// Test files share processes.
if (!limited.isEngineLimited) limitEngine({});
limited.isEngineLimited = true;
