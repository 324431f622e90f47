import { firstGenerationWrites } from './firstGeneration/firstGenerationWrites.ts';
import { decisionWrites } from './writes/decisionWrites.ts';
import { filingWrites } from './writes/filingWrites.ts';
import { messageWrites } from './writes/messageWrites.ts';
import { personWrites } from './writes/personWrites.ts';
import { spendWrites } from './writes/spendWrites.ts';
import type { Writes } from './writes/Write.ts';
import { wageWrites } from './writes/wageWrites.ts';

/** Every write that a person can trigger in the client, by subject. */
export const WRITES: Writes = {
  ...filingWrites,
  ...decisionWrites,
  ...spendWrites,
  ...messageWrites,
  ...wageWrites,
  ...personWrites,
  ...firstGenerationWrites,
};
