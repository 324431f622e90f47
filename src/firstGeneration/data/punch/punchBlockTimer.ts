import { createClock, useClock } from '@/core/clock/createClock';
import { jLogger } from '@/core/logging/jLogger';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import { getTimeString } from '@/utils/durations';

type PunchBlockState = {
  isBlocked: boolean;
  /** Whole seconds. */
  timeLeft: number;
  /** Minutes and seconds, "01:00". */
  blockedTimeDisplay: string;
};

const SECOND = 1000;
const { PUNCH_BLOCK_END_AT: END, PUNCH_BLOCK_LENGTH: LENGTH } = GeneralStorageKeysEnum;

/** The end of the block is stored, so that the block goes on while the client is closed. */
function getMillisecondsLeft(now: number): number {
  const { general } = getStorage();
  const end = general.getNumber(END);
  if (end === undefined) return 0;
  // If the device's clock was ahead and has been corrected, the stored end may be days away and is
  // ignored. Small corrections are common and are tolerated.
  const isReal = end - now <= 2 * (general.getNumber(LENGTH) ?? Number.POSITIVE_INFINITY);
  if (end > now && isReal) return end - now;
  // The stored end is removed, because otherwise setting the device's clock back would restart the
  // block.
  general.remove(END);
  return 0;
}

const getTimeLeft = (now: number) => Math.ceil(getMillisecondsLeft(now) / SECOND);
const toState = (timeLeft: number): PunchBlockState => ({
  isBlocked: timeLeft > 0,
  timeLeft,
  // The function formats minutes as "hours:minutes". Given seconds, it gives "minutes:seconds".
  blockedTimeDisplay: getTimeString(timeLeft),
});

export const punchBlockClock = createClock({
  getPeriod: (now) => getTimeLeft(now.valueOf()),
  toValue: (now) => toState(getTimeLeft(now.valueOf())),
  getDelay: (now) => {
    const left = getMillisecondsLeft(now.valueOf());
    return left > 0 ? left % SECOND || SECOND : undefined;
  },
});

/** Blocks further punches from this device for a while. */
export function startPunchBlock(seconds = 60): void {
  if (!Number.isFinite(seconds) || seconds <= 0) {
    jLogger.warn(new Error(`[startPunchBlock] Aborted: Invalid duration provided: ${seconds}`));
    return;
  }
  const { general } = getStorage();
  general.set(LENGTH, seconds * SECOND);
  general.set(END, Date.now() + seconds * SECOND);
  punchBlockClock.sync();
}

export function endPunchBlock(): void {
  getStorage().general.remove(END);
  punchBlockClock.sync();
}

whenPersonLeaves(endPunchBlock);

/** The remaining time until the next punch, for every screen with a punch button. */
export function usePunchBlockQuery() {
  return { ...useClock(punchBlockClock), clearBlock: endPunchBlock };
}
