import { useEffect, useState } from 'react';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { lazyView } from '@/core/loading/lazyView';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useGlobalRequestModalStore } from './useGlobalRequestModalStore';

const GlobalTeamRequestModal = lazyView(
  () => import('../widgets/NewTeamRequestModal/GlobalTeamRequestModal'),
);

/**
 * The first generation's chooser of a new request, over whichever screen is open. It is fetched
 * when it opens first, and stays from then on.
 */
export function DeferredNewTeamRequestModal() {
  const { isModalOpen, setIsModalOpen } = useGlobalRequestModalStore();
  const [isMounted, setIsMounted] = useState(false);
  if (isModalOpen && !isMounted) setIsMounted(true);
  // Closes it while it is still loading; once mounted, its own handler comes first.
  useBackHandler(() => {
    setIsModalOpen(false);
    return true;
  }, isModalOpen);
  // It belongs to no screen, so it isn't closed with one.
  useEffect(() => {
    if (!isModalOpen) return undefined;
    const shown = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key !== shown) setIsModalOpen(false);
    });
  }, [isModalOpen, setIsModalOpen]);
  return isMounted ? <GlobalTeamRequestModal /> : null;
}
