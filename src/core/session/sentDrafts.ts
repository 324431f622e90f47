import { isUnsure } from '../http/ApiFailure';
import { getStorage } from '../storage/getStorage';
import { type Drafts, dropDraft, keepDraft, nameForm } from './drafts';
import { whenPersonLeaves } from './forgetPerson';

/** "found": the draft was restored, and the person has been told that it may have been received. */
const stages = new Map<string, 'sending' | 'found'>();

whenPersonLeaves(() => stages.clear());

/**
 * Key of a flag that is stored beside the draft while it is unknown whether the service received
 * it.
 */
const getMark = (name: string) => `${nameForm(name)} was sent`;

const isSent = (name: string) => getStorage().drafts.contains(getMark(name));

/** Whether the service hasn't answered yet, in the same run of the client. */
export const isBeingSent = (name: string) => stages.get(nameForm(name)) === 'sending';

/** Stores the flag. */
export const markSent = (name: string) => getStorage().drafts.set(getMark(name), true);

/** Removes the flag, because the person has checked or starts again. */
export function forgetSending(name: string): void {
  stages.delete(nameForm(name));
  getStorage().drafts.remove(getMark(name));
}

/**
 * Stores a flag that the draft was sent, until the service accepts or rejects it. After a success
 * the draft is deleted, even if the session has ended meanwhile.
 */
export async function followDraft<Answer>(name: string, sending: Promise<Answer>): Promise<Answer> {
  const storage = getStorage();
  const { draftsOwner } = storage;
  // Stored before the response, because the client may be closed while waiting for it.
  markSent(name);
  stages.set(name, 'sending');
  const end = (isOver: boolean) => {
    if (stages.get(name) === 'sending') stages.delete(name);
    const isOwners = storage.draftsOwner === draftsOwner;
    if (isOver && isOwners) storage.drafts.remove(getMark(name));
    return isOwners;
  };
  try {
    const answer = await sending;
    if (end(true)) dropDraft(name);
    return answer;
  } catch (failure) {
    end(!isUnsure(failure));
    throw failure;
  }
}

/**
 * Called when a draft is shown. Returns whether the person has to be told that it was already sent.
 */
export function findSending(name: string): boolean {
  if (isBeingSent(name)) return false;
  if (isSent(name)) stages.set(nameForm(name), 'found');
  else stages.delete(nameForm(name));
  return isSent(name);
}

/**
 * Whether the draft of a closing form had been restored before: the person has then checked, and it
 * can be deleted. False when the session has expired, which keeps all drafts.
 */
const isLeftAgain = (name: string) =>
  stages.get(nameForm(name)) === 'found' && getStorage().accessToken !== undefined;

/**
 * Called when a form closes. If it is unknown whether it was received, its drafts are stored and
 * restored once. With `isForLater`, they are stored in any case, unless the person has signed out.
 */
export function leaveDrafts(drafts: Drafts, isForLater = false): void {
  const isSignedIn = getStorage().accessToken !== undefined;
  for (const [name, value] of Object.entries(drafts)) {
    if (isLeftAgain(name)) getStorage().drafts.remove(getMark(name));
    else if (isSent(name) || (isForLater && isSignedIn)) keepDraft(name, value);
  }
}
