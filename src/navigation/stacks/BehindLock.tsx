import type { ReactNode } from 'react';
import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useEntrance } from '../links/entrance';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);

/** The client's screens, once their owner has shown who they are. Until then no link opens one either. */
export function BehindLock({ children }: { children: ReactNode }) {
  const [isLocked, setIsLocked] = useBiometricLock();
  useEntrance(!isLocked);
  return isLocked ? <BioMetricScreen handleBottomsheetClose={setIsLocked} /> : children;
}
