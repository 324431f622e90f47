import { useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { toWriteFilters } from '@/core/query/runWrite';
import { useAwaitedPunch } from '@/data/punch/useAwaitedPunch';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import { executePunch, type PunchActionResult } from '../data/punch/executePunch';
import { type RequestsState, RequestsStateEnum } from '../data/punch/RequestsStateEnum';

/** What lies over the screen: the dialog that punches, or how the punch ended. */
export type PunchView = 'punch' | 'done' | 'fakeGps' | 'outOfRange' | 'locationError';

function getOutcome(result: PunchActionResult): PunchView | undefined {
  if (result.success) return 'done';
  if (result.isMockLocation) return 'fakeGps';
  if (result.isOutOfRange) return 'outOfRange';
  return result.isSaid ? undefined : 'locationError';
}

/** Punches for a screen and keeps what it has to show of it. */
export function usePunchFlow(startWatching?: () => Promise<boolean>) {
  const [view, setView] = useState<PunchView>();
  const [kind, setKind] = useState<RequestsState>(RequestsStateEnum.PUNCHING);
  const [isFinding, setIsFinding] = useState(false);
  const { start, awaited } = useAwaitedPunch();
  const isSending = useIsMutating(toWriteFilters(PUNCH_WRITE.name)) > 0;

  async function punch(punched: RequestsState = RequestsStateEnum.PUNCHING) {
    setIsFinding(true);
    const result = await executePunch(startWatching);
    setIsFinding(false);
    if (result.success) start('record', result.before);
    // The settings have been opened for them: no further message.
    if (result.isPermissionDenied || result.isDeviceLocationDisabled) return;
    setKind(punched);
    setView(getOutcome(result));
  }

  return {
    view,
    /** Of the punch that is done. */
    kind,
    punchLoading: isFinding || isSending,
    /** The day doesn't show the punch yet: another one would be the way out. */
    isAwaited: awaited !== undefined,
    punch,
    open: () => setView('punch'),
    /** A sheet that has slid out late must not take the next one away. */
    close: (closed: PunchView) => setView((shown) => (shown === closed ? undefined : shown)),
  };
}
