import { limitEngine } from '../phoneEngine/limitEngine.ts';

/**
 * Unit tests parse dates like the phone. Functions that the phone lacks are not removed, because
 * Node's `fetch` needs some; lint and the journeys find their use.
 */
const MARK = Symbol.for('raziziru.isEngineLimited');

// Test files share a process, which must be limited only once.
if (!Reflect.has(globalThis, MARK)) limitEngine({});
Reflect.set(globalThis, MARK, true);
