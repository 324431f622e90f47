import { lazyView } from '@/core/loading/lazyView';
import { DeferredNewTeamRequestModal } from './DeferredNewTeamRequestModal';

const Notifications = lazyView(() => import('../Home/Notifications'));

/** The parts of the first generation that belong to no single screen. */
export const Overlay = () => (
  <>
    <Notifications />
    <DeferredNewTeamRequestModal />
  </>
);
