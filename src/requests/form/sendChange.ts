import { ApiFailure } from '@/core/http/ApiFailure';
import { sendUnlessDone } from '@/core/query/sendUnlessDone';
import { keepDraft, namePart, recallDraft } from '@/core/session/drafts';
import type { SubmissionAnswer } from '@/data/requests/slices/createRequestAction';
import { t } from '@/i18n/i18n';

/** What a form changes, as the service has it. */
export type Stored = {
  /** Everything in it that the form can change. */
  facts: unknown;
  /** It waits for a correction, which ends with the next change. */
  isReturned?: boolean;
};

/** The printed entries of lists, by the name of the list. */
export type Entries = Record<string, string[]>;

/** A change that was sent and may have arrived. It is kept on the device until that is known. */
type Sent = { facts: string; isReturned: boolean; body: string; entries: Entries };

const nameSent = (form: string) => namePart(form, 'sent change');

/** Texts in the language of the client, which may be another one after a restart. */
const isTranslated = (key: string) =>
  ['label', 'size', 'shift_title'].includes(key) || key.endsWith('_i18n');

/**
 * A record that was chosen, such as the type of a leave. Its other fields hold texts in the language
 * of the client too. The type of a letter has no more than its name.
 */
const isChosen = (key: string, part: unknown): part is { id?: number } =>
  (key === 'type' || key === 'city') && typeof part === 'object' && part !== null;

/** Addresses may be signed anew for each response, and the content of files is long. */
const isFile = (part: unknown) => typeof part === 'string' && /^(https?|data):/.test(part);

/** Tells whether two values are the same, apart from texts and addresses that may change. */
export const print = (value: unknown) =>
  JSON.stringify(value, (key, part) => {
    if (isTranslated(key) || isFile(part)) return undefined;
    return isChosen(key, part) ? part.id : part;
  });

const isIn = ({ facts, isReturned }: Sent, now: Stored) =>
  facts !== print(now.facts) || (isReturned && !now.isReturned);

/** The change that the form has sent earlier, without a clear response, if `now` contains it. */
export function findArrived(form: string, now: Stored): Sent | undefined {
  const sent = recallDraft<Sent>(nameSent(form));
  return sent && isIn(sent, now) ? sent : undefined;
}

export const forgetChange = (form: string) => keepDraft(nameSent(form), undefined);

/** What a form changes: as it was when the form opened, and a function that loads it again. */
export type Changed = { before: Stored; read: () => Promise<Stored> };

type Change = Changed & {
  /** The name of the form's draft. */
  form: string;
  body: object;
  /** Of the lists that are sent. */
  entries: Entries;
  send: () => Promise<SubmissionAnswer>;
};

/**
 * Sends a change only once: new items and files have no id yet, so the service would add them
 * again. If nothing was sent, because an earlier change with another content has arrived, `earlier`
 * is that change.
 */
export async function sendChange({ form, body, entries, before, read, send }: Change) {
  const name = nameSent(form);
  const earlier = recallDraft<Sent>(name);
  const sent: Sent = {
    facts: earlier?.facts ?? print(before.facts),
    isReturned: earlier?.isReturned ?? !!before.isReturned,
    body: print(body),
    entries,
  };
  let isSent = false;
  let answer: SubmissionAnswer | undefined;
  try {
    await sendUnlessDone({
      name: [name],
      wasSent: earlier !== undefined,
      send: async () => {
        isSent = true;
        // Before the response, because the client may be closed while waiting for it.
        keepDraft(name, sent);
        answer = await send();
        return answer;
      },
      isDone: async () => isIn(sent, await read()),
    });
    forgetChange(form);
    if (!isSent && earlier?.body !== sent.body) return { answer: {}, earlier };
    return { answer: answer ?? { message: t('change_has_arrived') } };
  } catch (failure) {
    const isRefused = failure instanceof ApiFailure && !failure.isUnsure && !failure.isUndone;
    if (isRefused && !earlier) forgetChange(form);
    throw failure;
  }
}
