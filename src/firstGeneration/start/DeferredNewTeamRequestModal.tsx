import { useEffect, useState } from 'react';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { lazyView } from '@/core/loading/lazyView';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useGlobalRequestModalStore } from './useGlobalRequestModalStore';

const GlobalTeamRequestModal = lazyView(
  () => import('../widgets/NewTeamRequestModal/GlobalTeamRequestModal'),
);

/**
 * The first generation's sheet for a new request, above whichever screen is open. Its script is
 * loaded when it is first opened; afterwards it stays mounted.
 */
export function DeferredNewTeamRequestModal() {
  const { isModalOpen, setIsModalOpen } = useGlobalRequestModalStore();
  const [isMounted, setIsMounted] = useState(false);
  if (isModalOpen && !isMounted) setIsMounted(true);
  // Closes the sheet while its script is still loading. Once it is mounted, its own handler runs
  // first.
  useBackHandler(() => {
    setIsModalOpen(false);
    return true;
  }, isModalOpen);
  // The sheet belongs to no screen, so it has to be closed here when another screen opens.
  useEffect(() => {
    if (!isModalOpen) return undefined;
    const shown = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key !== shown) setIsModalOpen(false);
    });
  }, [isModalOpen, setIsModalOpen]);
  return isMounted ? <GlobalTeamRequestModal /> : null;
}
