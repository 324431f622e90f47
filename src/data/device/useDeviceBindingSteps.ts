import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { signOut } from '../session/signOut';
import { useBlockReports } from './useBlockReports';

/** Milliseconds for one sheet to slide out before the next slides in. */
const HAND_OVER = 700;

/** What follows the sheet that tells of the block. */
type Step = 'waiting' | 'confirming' | 'submitted' | 'leaving';

type Options = {
  /** The path of the home screen, in whose name the block is reported. */
  page: string;
  /** Opens the app with the accepted request, not with the end of its notice. */
  isFreedAtOnce?: boolean;
};

/** Leads from a blocked device to the request that links it, or out of the session. */
export function useDeviceBindingSteps({ page, isFreedAtOnce = false }: Options) {
  const dispatch = useAppDispatch();
  const { reportBlock, reportSignOut } = useBlockReports(page);
  const block = useDeviceBindingStore();
  const { showDeviceBindingSheet, blockScope, blockType } = block;
  const [step, setStep] = useState<Step>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // Further requests are refused meanwhile, and each refusal would open the first sheet again.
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

  return {
    blockScope,
    blockType,
    isShown,
    isConfirming: step === 'confirming',
    isSubmitted: step === 'submitted',
    isLeaving: step === 'leaving',
    hide: () => show(false),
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
    /** Home asks the service again whether this device is still blocked. */
    endNotice: () => {
      show(false);
      block.setRequestBlocked(false);
      setStep(undefined);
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
