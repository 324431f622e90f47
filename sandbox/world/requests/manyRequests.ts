import { hoursAgo } from '../clock.ts';
import { findRole, getPerson } from '../people.ts';
import type { World } from '../World.ts';
import { pass, reject } from './decisions.ts';
import { fileRequest } from './fileRequest.ts';
import { LETTER_TYPES } from './kinds/letter.ts';
import { currentStep } from './requestStore.ts';

/** How many further requests somebody has filed, by their name in the scenario or their id. */
type RequestCounts = Record<string, number>;

/** Files letters by the hundred, for lists that must stay fast. Most of them still wait. */
export function addManyRequests(world: World, counts: RequestCounts) {
  for (const [role, count] of Object.entries(counts)) {
    const person = findRole(world, role);
    for (let index = 0; index < count; index += 1) {
      hoursAgo(world, index + 1, () => {
        const facts = { letter_type: LETTER_TYPES[index % LETTER_TYPES.length] };
        const reason = `Letter ${index + 1}`;
        const request = fileRequest(world, { type: 'LetterRequest', person, facts, reason });
        const step = currentStep(request);
        const approver = getPerson(world, step.assigneeId);
        if (index % 5 === 3) pass(world, request, step, approver);
        if (index % 5 === 4) reject(world, approver, step.id, '');
      });
    }
  }
}
