import { lazyView } from '@/core/loading/lazyView';
import { DeferredNewTeamRequestModal } from './DeferredNewTeamRequestModal';

const Notifications = lazyView(() => import('../Home/Notifications'));

/** What belongs to no screen of the first generation. */
export const Overlay = () => (
  <>
    <Notifications />
    <DeferredNewTeamRequestModal />
  </>
);
