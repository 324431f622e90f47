import type { ReactNode } from 'react';
import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useEntrance } from '../links/entrance';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);

/** The tabs, once their owner has shown who they are. Until then nothing opens above them either. */
export function BehindLock({ children }: { children: ReactNode }) {
  const [isLocked, setIsLocked] = useBiometricLock();
  const isOpen = useEntrance(!isLocked);
  useWageAccessWelcome(isOpen);
  return isLocked ? <BioMetricScreen handleBottomsheetClose={setIsLocked} /> : children;
}
