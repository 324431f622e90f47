import { appState } from '@/platform/appState';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';

/** What the device had no room for; lost when the client restarts. */
const unkept = new Map<string, unknown>();

/** What the device holds since the client was started. */
const kept = new Set<string>();

const PART = '\n';

/** The draft of something that is entered beside a form's own values, and sent with them. */
export const namePart = (form: string, part: string) => `${form}${PART}${part}`;

/** The draft that is sent: the form's, also for a part of it. */
export const nameForm = (name: string) => name.split(PART, 1)[0] ?? name;

/** Key of a small flag that is still stored when the draft itself is too large. */
const getMark = (name: string) => `${name} was entered`;

/** Keeps something half-filled on the device, encrypted, for the one who entered it. */
export function keepDraft(name: string, value: unknown): void {
  const storage = getStorage();
  const isLarge = typeof value === 'object' && value !== null;
  unkept.delete(name);
  if (value === undefined) kept.delete(name);
  else kept.add(name);
  try {
    storage.setValueOrRemove(storage.drafts, getMark(name), isLarge || undefined);
    storage.setJSON(storage.drafts, name, value);
  } catch (failure) {
    jLogger.warn(failure, 'A draft could not be kept on the device');
    storage.drafts.remove(name);
    unkept.set(name, value);
  }
}

/** Deletes a form's draft with all its parts. */
export function dropDraft(form: string): void {
  for (const name of kept) if (nameForm(name) === form) keepDraft(name, undefined);
}

/** Entered before the client was restarted, but too large to be stored. */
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
  kept.clear();
  getStorage().drafts.clearAll();
}

/**
 * Called before anybody gets in: what another person has left behind is deleted first. `person` holds the
 * name of the company, in capitals or not, as it was typed.
 */
export function claimDrafts(person: string): void {
  const storage = getStorage();
  const owner = person.toLowerCase();
  if (storage.draftsOwner === owner) return;
  clearDrafts();
  storage.draftsOwner = owner;
}

/** Values by the draft's name; undefined where nothing was entered. */
export type Drafts = Record<string, unknown>;

const sources = new Set<() => Drafts>();

/**
 * An expired session is no sign-out: whoever holds what somebody is entering is asked for it then, and
 * finds it again by its name once the same person is back. Answers how to stop.
 */
export function whenSessionExpires(getDrafts: () => Drafts): () => void {
  sources.add(getDrafts);
  return () => {
    sources.delete(getDrafts);
    // Filed before anybody came back: it must not be there to be filed once more.
    if (precautions.length === 0) return;
    dropPrecautions();
    keepAsPrecaution();
  };
}

/** Names of what is kept only until the client is seen again. */
let precautions: string[] = [];

function dropPrecautions() {
  for (const name of precautions) keepDraft(name, undefined);
  precautions = [];
}

function keepAsPrecaution() {
  // Without a token, another tab has just signed out.
  precautions = getStorage().accessToken ? keepEntered() : [];
}

/** A phone ends what it has no room for in the background, and a browser its pages, without a word. */
export function keepDraftsInBackground(): void {
  appState.subscribe((status) => {
    dropPrecautions();
    if (status !== 'active') keepAsPrecaution();
  });
}

/** Answers whether there was anything to keep. */
export function keepOpenDrafts(): boolean {
  dropPrecautions();
  return keepEntered().length > 0;
}

function keepEntered(): string[] {
  // Two forms may go by the same name: one without any input takes nothing from the other.
  const entered = [...sources]
    .flatMap((getDrafts) => Object.entries(getDrafts()))
    .filter(([, value]) => Boolean(value));
  for (const [name, value] of entered) keepDraft(name, value);
  return entered.map(([name]) => name);
}
