import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';

/** What the device had no room for; lost when the client restarts. */
const unkept = new Map<string, unknown>();

/** Stands beside a draft that may hold files, and finds room where those don't. */
const getMark = (name: string) => `${name} was entered`;

/** Keeps something half-filled on the device, encrypted, for the one who entered it. */
export function keepDraft(name: string, value: unknown): void {
  const storage = getStorage();
  const isLarge = typeof value === 'object' && value !== null;
  unkept.delete(name);
  try {
    storage.setValueOrRemove(storage.drafts, getMark(name), isLarge || undefined);
    storage.setJSON(storage.drafts, name, value);
  } catch (failure) {
    jLogger.warn(failure, 'A draft could not be kept on the device');
    storage.drafts.remove(name);
    unkept.set(name, value);
  }
}

/** It was entered before the client started anew, and there was no room to keep it. */
export function isDraftLost(name: string): boolean {
  const { drafts } = getStorage();
  return drafts.contains(getMark(name)) && !drafts.contains(name) && !unkept.has(name);
}

export function recallDraft<Value>(name: string): Value | undefined {
  const storage = getStorage();
  return unkept.has(name)
    ? (unkept.get(name) as Value)
    : storage.getJSON<Value>(storage.drafts, name);
}

export function clearDrafts(): void {
  unkept.clear();
  getStorage().drafts.clearAll();
}

/** Called before anybody gets in: what another person has left behind is deleted first. */
export function claimDrafts(owner: string): void {
  const storage = getStorage();
  if (storage.draftsOwner === owner) return;
  clearDrafts();
  storage.draftsOwner = owner;
}

const keepers = new Set<() => void>();

/**
 * An expired session is no sign-out: whoever holds what somebody is entering keeps it then, and finds it
 * again by its name once the same person is back. Answers how to stop.
 */
export function whenSessionExpires(keep: () => void): () => void {
  keepers.add(keep);
  return () => keepers.delete(keep);
}

export function keepOpenDrafts(): void {
  for (const keep of keepers) keep();
}
