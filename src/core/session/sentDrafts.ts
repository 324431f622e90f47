import { isUnsure } from '../http/ApiFailure';
import { getStorage } from '../storage/getStorage';
import { type Drafts, dropDraft, keepDraft, nameForm } from './drafts';
import { whenPersonLeaves } from './forgetPerson';

/** "found": it has come back, and whoever sent it has been told. */
const stages = new Map<string, 'sending' | 'found'>();

whenPersonLeaves(() => stages.clear());

/** Key of a flag that stands beside the draft for as long as nobody knows whether it has arrived. */
const getMark = (name: string) => `${nameForm(name)} was sent`;

const isSent = (name: string) => getStorage().drafts.contains(getMark(name));

/** Whoever sent it has looked, or begins anew. */
export function forgetSending(name: string): void {
  stages.delete(nameForm(name));
  getStorage().drafts.remove(getMark(name));
}

/**
 * Remembers of a draft that it was sent, until the service has taken or refused it. What was taken is
 * found again nowhere, also when the session has ended meanwhile.
 */
export async function followDraft<Answer>(name: string, sending: Promise<Answer>): Promise<Answer> {
  const storage = getStorage();
  const { draftsOwner } = storage;
  // From the first moment: the client may end before the answer.
  storage.drafts.set(getMark(name), true);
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

/** Called when a draft is shown again: whether somebody has to be told that it was sent. */
export function findSending(name: string): boolean {
  if (stages.get(name) === 'sending') return false;
  if (isSent(name)) stages.set(name, 'found');
  else stages.delete(name);
  return isSent(name);
}

/**
 * Called when the place where a draft is entered goes: whether it has come back before, and whoever
 * leaves it once more has looked. An expired session leaves everything as it is.
 */
export const isLeftAgain = (name: string) =>
  stages.get(nameForm(name)) === 'found' && getStorage().accessToken !== undefined;

/**
 * Whoever leaves a form to look whether it has arrived finds it again, once; what `isForLater` waits until
 * somebody goes on with it.
 */
export function leaveDrafts(drafts: Drafts, isForLater = false): void {
  const isSignedIn = getStorage().accessToken !== undefined;
  for (const [name, value] of Object.entries(drafts)) {
    if (isLeftAgain(name)) getStorage().drafts.remove(getMark(name));
    else if (isSent(name) || (isForLater && isSignedIn)) keepDraft(name, value);
  }
}
