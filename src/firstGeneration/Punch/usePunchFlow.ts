import { useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { toWriteFilters } from '@/core/query/runWrite';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import { useAwaitedPunch } from '@/data/punch/useAwaitedPunch';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { executePunch, type IsOffered, type PunchActionResult } from '../data/punch/executePunch';
import { type RequestsState, RequestsStateEnum } from '../data/punch/RequestsStateEnum';

/** What lies over the screen: the dialog that punches, or how the punch ended. */
export type PunchView = 'punch' | 'done' | 'fakeGps' | 'outOfRange' | 'locationError';

function getOutcome(result: PunchActionResult): PunchView | undefined {
  if (result.success) return 'done';
  if (result.isMockLocation) return 'fakeGps';
  if (result.isOutOfRange) return 'outOfRange';
  return result.isSaid ? undefined : 'locationError';
}

/** While the device is looked for. One screen may have begun, and another one be looked at. */
const useSearch = createPersonalStore(() => ({ isFinding: false }));

/** Punches for a screen and keeps what it has to show of it. */
export function usePunchFlow(startWatching?: () => Promise<boolean>) {
  const [view, setView] = useState<PunchView>();
  const [kind, setKind] = useState<RequestsState>(RequestsStateEnum.PUNCHING);
  const isFinding = useSearch((search) => search.isFinding);
  const { start, awaited } = useAwaitedPunch();
  const isSending = useIsMutating(toWriteFilters(PUNCH_WRITE.name)) > 0;

  async function punch(isOffered: IsOffered, punched: RequestsState = RequestsStateEnum.PUNCHING) {
    if (useSearch.getState().isFinding) return;
    useSearch.setState({ isFinding: true });
    const result = await executePunch({ startWatching, isOffered });
    useSearch.setState({ isFinding: false });
    if (result.success) start('record', result.before);
    if (result.isOutdated) {
      Toast.info({ title: t('label.punch_not_recorded') });
      return;
    }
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
