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
  const isPersonKnown = useAppSelector(({ authUser }) => authUser.employee?.id !== undefined);
  const { run } = useInFlightLock();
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

  const open = () => {
    show(false);
    block.setRequestBlocked(false);
    setStep(undefined);
  };

  // Nothing else is asked behind the sheet that could tell of the administrator's consent.
  useAppRestoredFromBackground(() => {
    if (!block.requestBlocked || step === 'leaving' || !getStorage().accessToken) return;
    run(async () => {
      if (getUser.fulfilled.match(await dispatch(getUser()))) open();
    });
  });

  // A block that comes with the sign-in itself leaves nobody to ask for.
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
      // The administrator may have agreed since the day was read; the next press goes by what holds then.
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
    /** Home asks the service again whether this device is still blocked. */
    endNotice: () => {
      // The first generation's sheet tells of its button and again of its end.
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
