import type { ReactNode } from 'react';
import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useEntrance } from '../links/entrance';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);

/**
 * Shows the screens once the person has passed the biometric lock. Until then links wait as well.
 */
export function BehindLock({ children }: { children: ReactNode }) {
  const [isLocked, setIsLocked] = useBiometricLock();
  useEntrance(!isLocked);
  return isLocked ? <BioMetricScreen handleBottomsheetClose={setIsLocked} /> : children;
}
