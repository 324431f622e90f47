/*
 * Connects the request sheet to a shared store, which holds whether it is open, and to the hook
 * that opens the form.
 */
import { TEAM_REQUEST_DATA } from '../../data/requests/TEAM_REQUEST_DATA';
import { useGlobalRequestModalStore } from '../../start/useGlobalRequestModalStore';
import { NewTeamRequestModal } from './NewTeamRequestModal';
import { useOpenTeamRequest } from './useOpenTeamRequest';

/** The sheet for a new request that any screen can open through `useGlobalRequestModalStore`. */
export default function GlobalTeamRequestModal() {
  const { isModalOpen, setIsModalOpen } = useGlobalRequestModalStore();
  const open = useOpenTeamRequest();
  return (
    <NewTeamRequestModal
      teamRequests={TEAM_REQUEST_DATA}
      showRequests={isModalOpen}
      setShowRequests={setIsModalOpen}
      onPressRequest={(...choice) => {
        // The sheet is closed before the form opens. The choice is passed on unchanged: kind,
        // employee id and optional name.
        setIsModalOpen(false);
        open(...choice);
      }}
    />
  );
}
