import { jLogger } from '@/core/logging/jLogger';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { getStorage } from '@/core/storage/getStorage';

/** Answers that the device had no room for; lost when the client restarts. */
const unkept = new Map<string, unknown>();
whenPersonLeaves(() => unkept.clear());

/**
 * Keeps one answer at once, so that a new hire can look for a paper, change the language or lose the
 * battery in between. It stays until the company lets them in: a step may come back to be corrected.
 */
export function keepAnswer(step: string, field: string, value: unknown): void {
  const storage = getStorage();
  const name = `${step}.${field}`;
  unkept.delete(name);
  try {
    storage.setJSON(storage.drafts, name, value);
  } catch (failure) {
    jLogger.warn(failure, 'An answer of the onboarding form could not be kept');
    storage.drafts.remove(name);
    unkept.set(name, value);
  }
}

export function recallAnswer(step: string, field: string): unknown {
  const storage = getStorage();
  const name = `${step}.${field}`;
  return unkept.has(name) ? unkept.get(name) : storage.getJSON(storage.drafts, name);
}
