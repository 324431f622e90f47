import { limitEngine } from '../phoneEngine/limitEngine.ts';

/**
 * The client's rules are tested with the dates that the phone reads. Functions that the phone lacks
 * stay: Node's `fetch` calls some. Lint and journeys watch over those.
 */
const MARK = Symbol.for('raziziru.isEngineLimited');

// Test files share processes.
if (!Reflect.has(globalThis, MARK)) limitEngine({});
Reflect.set(globalThis, MARK, true);
