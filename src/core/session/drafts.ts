import { appState } from '@/platform/appState';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';

/** Drafts that couldn't be stored on the device. They are lost when the client restarts. */
const unkept = new Map<string, unknown>();

/** Names of the drafts stored since the client was started. */
const kept = new Set<string>();

const PART = '\n';

/** Name of the draft for data that is entered outside the form's own values but sent with them. */
export const namePart = (form: string, part: string) => `${form}${PART}${part}`;

/** The name of the form to which a draft or a part of one belongs. */
export const nameForm = (name: string) => name.split(PART, 1)[0] ?? name;

/** Key of a small flag that is still stored when the draft itself is too large. */
const getMark = (name: string) => `${name} was entered`;

/** Stores unfinished input on the device, encrypted. `undefined` deletes it. */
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

/** Whether the input was too large to be stored and was lost in a restart. */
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
 * Called before somebody is signed in. Deletes the drafts of another person. `person` contains the
 * company's name as it was typed, so upper and lower case are ignored.
 */
export function claimDrafts(person: string): void {
  const storage = getStorage();
  const owner = person.toLowerCase();
  if (storage.draftsOwner === owner) return;
  clearDrafts();
  storage.draftsOwner = owner;
}

/** Values by the name of the draft; undefined when there is no input. */
export type Drafts = Record<string, unknown>;

const sources = new Set<() => Drafts>();

/**
 * Registers a function that returns unfinished input. It is called when the session expires, and
 * the input is restored by its name when the same person signs in again. Returns a function that
 * unregisters it.
 */
export function whenSessionExpires(getDrafts: () => Drafts): () => void {
  sources.add(getDrafts);
  return () => {
    sources.delete(getDrafts);
    // The form has closed while the client is in the background, for example because it was
    // submitted. Its input must not be restored.
    if (precautions.length === 0) return;
    dropPrecautions();
    keepAsPrecaution();
  };
}

/** Names of the drafts that are stored only while the client is in the background. */
let precautions: string[] = [];

function dropPrecautions() {
  for (const name of precautions) keepDraft(name, undefined);
  precautions = [];
}

function keepAsPrecaution() {
  // Without a token, the person has just signed out in another tab.
  precautions = getStorage().accessToken ? keepEntered() : [];
}

/**
 * Stores unfinished input whenever the client goes to the background, because phones and browsers
 * may close it there without notice.
 */
export function keepDraftsInBackground(): void {
  appState.subscribe((status) => {
    dropPrecautions();
    if (status !== 'active') keepAsPrecaution();
  });
}

/** Stores the input of all open forms. Returns whether there was any. */
export function keepOpenDrafts(): boolean {
  dropPrecautions();
  return keepEntered().length > 0;
}

function keepEntered(): string[] {
  // Two open forms may have the same name. One without input must not delete the draft of the
  // other.
  const entered = [...sources]
    .flatMap((getDrafts) => Object.entries(getDrafts()))
    .filter(([, value]) => Boolean(value));
  for (const [name, value] of entered) keepDraft(name, value);
  return entered.map(([name]) => name);
}
