import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getUser } from '../session/getUser';
import { signOut } from '../session/signOut';
import { describeBlock } from './describeBlock';
import { useBlockReports } from './useBlockReports';

/** Milliseconds in which one sheet slides out before the next slides in. */
const HAND_OVER = 700;

/** The steps after the sheet that explains the block. "waiting" is the pause between two sheets. */
type Step = 'waiting' | 'confirming' | 'submitted' | 'leaving';

type Options = {
  /** The path of the home screen, for analytics events. */
  page: string;
  /**
   * Unblocks the app as soon as the service has accepted the request, not only when the notice
   * about it is closed.
   */
  isFreedAtOnce?: boolean;
};

/**
 * Guides the person from a blocked device to a request that links the device, or to signing out.
 */
export function useDeviceBindingSteps({ page, isFreedAtOnce = false }: Options) {
  const dispatch = useAppDispatch();
  const { reportBlock, reportSignOut } = useBlockReports(page);
  const block = useDeviceBindingStore();
  const isPersonKnown = useAppSelector(({ authUser }) => authUser.employee?.id !== undefined);
  const { run } = useInFlightLock();
  const { showDeviceBindingSheet, blockScope, blockType } = block;
  const [step, setStep] = useState<Step>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // During these steps the service goes on refusing requests, and each refusal asks for the first
  // sheet again.
  const isShown = showDeviceBindingSheet && !step;
  const report = useEffectEvent(reportBlock);
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);

  const show = (isVisible: boolean) =>
    block.setDeviceBindingSheet({ show: isVisible, blockScope, blockType });

  function moveOn(next: Step) {
    clearTimeout(timer.current);
    setStep('waiting');
    timer.current = setTimeout(() => setStep(next), HAND_OVER);
  }

  const open = () => {
    show(false);
    block.setRequestBlocked(false);
    setStep(undefined);
  };

  // While the sheet is open, no other request would reveal that the administrator has approved the
  // device.
  useAppRestoredFromBackground(() => {
    if (!block.requestBlocked || step === 'leaving' || !getStorage().accessToken) return;
    run(async () => {
      if (getUser.fulfilled.match(await dispatch(getUser()))) open();
    });
  });

  // When the sign-in itself was blocked, no employee is known for whom the device could be linked.
  const canAsk = blockType === 'create_registration_request' && isPersonKnown;
  return {
    ...describeBlock(blockScope, blockType, canAsk),
    canAsk,
    blockScope,
    blockType,
    isShown,
    isConfirming: step === 'confirming',
    isSubmitted: step === 'submitted',
    isLeaving: step === 'leaving',
    hide: () => {
      show(false);
      if (blockScope !== 'blockPunches') return;
      // The administrator may have approved the device since the day's rules were loaded. The next
      // punch uses fresh rules.
      void queryClient.invalidateQueries({ queryKey: QueryKeys.location.punchRestriction() });
    },
    request: () => {
      show(false);
      moveOn('confirming');
    },
    endConfirmation: (isAccepted: boolean) => {
      if (isAccepted) {
        if (isFreedAtOnce) block.setRequestBlocked(false);
        moveOn('submitted');
        return;
      }
      setStep(undefined);
      if (blockScope === 'blockAppUsage') show(true);
    },
    /** Opens the app. The home screen then checks whether this device is still blocked. */
    endNotice: () => {
      // The first generation's sheet calls this twice: when its button is pressed, and when it has
      // closed.
      if (step === 'submitted') open();
    },
    leave: async () => {
      setStep('leaving');
      show(false);
      reportSignOut();
      await dispatch(signOut());
      setStep(undefined);
    },
  };
}
