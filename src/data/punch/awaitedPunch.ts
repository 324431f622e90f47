import { createPersonalStore } from '@/core/session/createPersonalStore';
import { keepDraft, recallDraft } from '@/core/session/drafts';
import { rememberPerson } from '@/core/session/forgetPerson';
import { type DayRecords, LONGEST_WAIT } from './findPunch';

/** With "record", the service decides which punch it is. */
export type PunchAction = 'punch_in' | 'punch_out' | 'break_start' | 'break_end' | 'record';

/** A punch that was sent and that the day's records don't show yet. */
export type AwaitedPunch = {
  action: PunchAction;
  /** The day whose records will show it, "DD-MM-YYYY". */
  day: string;
  /** The day's records from before the punch. */
  before: DayRecords | undefined;
  /** When to stop waiting for the records, in ms. */
  end: number;
  /** False until the service has confirmed the punch. */
  isAccepted: boolean;
};

/** The longest time for which a request waits for its response. */
const LONGEST_SENDING = 30_000;

const NAME = 'awaited punch';

type State = {
  /** Undefined until `recallPunch` was asked, null when no punch is awaited. */
  punch?: AwaitedPunch | null;
  /** The punch was accepted a moment ago. */
  isFresh: boolean;
};

/** Kept outside the screen that has punched, because the next screen shows the same day. */
export const useAwaitedPunchStore = createPersonalStore<State>(() => ({ isFresh: false }));

/**
 * Remembers a punch that is about to be sent. It is stored on the device, because a client that is
 * started anew, or in which the person signs in again, would otherwise offer the punch again.
 */
export function awaitPunch(action: PunchAction, day: string, before: DayRecords | undefined) {
  const isStillHere = rememberPerson();
  const sent: AwaitedPunch = {
    action,
    day,
    before,
    end: Date.now() + LONGEST_SENDING + LONGEST_WAIT,
    isAccepted: false,
  };
  if (before) keepDraft(NAME, sent);
  return {
    accept: () => {
      if (!isStillHere()) return;
      const punch = { ...sent, end: Date.now() + LONGEST_WAIT, isAccepted: true };
      if (before) keepDraft(NAME, punch);
      useAwaitedPunchStore.setState({ punch, isFresh: true });
    },
    /** To be called when the punch was not recorded. */
    drop: () => {
      // The session may have ended meanwhile, and another person may have punched.
      if (recallDraft<AwaitedPunch>(NAME)?.end === sent.end) keepDraft(NAME, undefined);
    },
  };
}

/** The punch that was sent before the client was started or the person signed in again. */
export function recallPunch(): AwaitedPunch | null {
  const punch = recallDraft<AwaitedPunch>(NAME);
  const left = (punch?.end ?? 0) - Date.now();
  // More time is left than possible if the device's clock was set back.
  if (!punch || left <= 0 || left > LONGEST_SENDING + LONGEST_WAIT) return null;
  // The request ended with the client, so only the service may still need time.
  return { ...punch, end: Date.now() + Math.min(left, LONGEST_WAIT) };
}

export function endAwaiting(): void {
  keepDraft(NAME, undefined);
  useAwaitedPunchStore.setState({ punch: null });
}
