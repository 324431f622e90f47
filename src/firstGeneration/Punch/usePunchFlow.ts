import { useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { restAfterEarlierPunch, toastNoPunch } from '@/components/messages/toastNoPunch';
import { toWriteFilters } from '@/core/query/runWrite';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import { useAwaitedPunch } from '@/data/punch/useAwaitedPunch';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import { t } from '@/i18n/i18n';
import { executePunch, type IsOffered, type PunchActionResult } from '../data/punch/executePunch';
import { type RequestsState, RequestsStateEnum } from '../data/punch/RequestsStateEnum';

/** The sheet that is open above the screen: the punch dialog, or a message about the result. */
export type PunchView = 'punch' | 'done' | 'fakeGps' | 'outOfRange' | 'locationError';

function getOutcome(result: PunchActionResult): PunchView | undefined {
  if (result.success) return 'done';
  if (result.isMockLocation) return 'fakeGps';
  if (result.isOutOfRange) return 'outOfRange';
  return result.isSaid ? undefined : 'locationError';
}

/**
 * Whether a punch is searching for the position. Shared, because the punch may have been started on
 * another screen.
 */
const useSearch = createPersonalStore(() => ({ isFinding: false }));

/** Punches for a screen and keeps which dialog or message the screen has to show. */
export function usePunchFlow(startWatching?: () => Promise<boolean>) {
  const [view, setView] = useState<PunchView>();
  const [kind, setKind] = useState<RequestsState>(RequestsStateEnum.PUNCHING);
  const isFinding = useSearch((search) => search.isFinding);
  const { counted, unanswered } = useAwaitedPunch();
  const isSending = useIsMutating(toWriteFilters(PUNCH_WRITE.name)) > 0;

  async function punch(isOffered: IsOffered, punched: RequestsState = RequestsStateEnum.PUNCHING) {
    if (useSearch.getState().isFinding) return;
    useSearch.setState({ isFinding: true });
    const result = await executePunch({ startWatching, isOffered });
    if (result.isOutdated) await restAfterEarlierPunch();
    useSearch.setState({ isFinding: false });
    if (result.isTooLate) toastNoPunch(t('label.please_try_again'));
    if (result.isOutdated || result.isTooLate) return;
    // The employee has already been offered to open the settings, so no other message is needed.
    if (result.isPermissionDenied || result.isDeviceLocationDisabled) return;
    setKind(punched);
    setView(getOutcome(result));
  }

  return {
    view,
    /** How the last punch related to the shift. */
    kind,
    punchLoading: isFinding || isSending,
    /**
     * True until the day's record contains the last punch. Until then, another punch could be taken
     * for the punch out.
     */
    isAwaited: (counted ?? unanswered) !== undefined,
    punch,
    open: () => setView('punch'),
    /**
     * Ignored when another sheet has opened meanwhile, because a sheet reports late that it has
     * closed.
     */
    close: (closed: PunchView) => setView((shown) => (shown === closed ? undefined : shown)),
  };
}
