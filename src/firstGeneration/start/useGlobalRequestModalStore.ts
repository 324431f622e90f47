import { createPersonalStore } from '@/core/session/createPersonalStore';

type GlobalRequestModalState = {
  isModalOpen: boolean;
  setIsModalOpen: (isOpen: boolean) => void;
};

/** Whether the first generation's sheet for a new request is open. */
export const useGlobalRequestModalStore = createPersonalStore<GlobalRequestModalState>((set) => ({
  isModalOpen: false,
  setIsModalOpen: (isModalOpen) =>
    set((state) => (state.isModalOpen === isModalOpen ? state : { isModalOpen })),
}));
