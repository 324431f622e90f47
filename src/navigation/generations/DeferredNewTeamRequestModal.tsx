import { useState } from 'react';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { lazyView } from '@/core/loading/lazyView';
import { useGlobalRequestModalStore } from '@/data/requests/useGlobalRequestModalStore';

const GlobalTeamRequestModal = lazyView(
  () => import('@/firstGeneration/widgets/NewTeamRequestModal/GlobalTeamRequestModal'),
);

/**
 * The first generation's chooser of a new request, over whichever screen is open. It is fetched
 * when it opens first, and stays from then on.
 */
export function DeferredNewTeamRequestModal() {
  const { isModalOpen, setIsModalOpen } = useGlobalRequestModalStore();
  const [isMounted, setIsMounted] = useState(false);
  if (isModalOpen && !isMounted) setIsMounted(true);
  // The chooser hears it first once it is there.
  useBackHandler(() => {
    setIsModalOpen(false);
    return true;
  }, isModalOpen);
  return isMounted ? <GlobalTeamRequestModal /> : null;
}
