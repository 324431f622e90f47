import { createPersonalStore } from '@/core/session/createPersonalStore';

type GlobalRequestModalState = {
  isModalOpen: boolean;
  setIsModalOpen: (isOpen: boolean) => void;
};

/** Whether the first generation's chooser of a new request lies over the app. */
export const useGlobalRequestModalStore = createPersonalStore<GlobalRequestModalState>((set) => ({
  isModalOpen: false,
  setIsModalOpen: (isModalOpen) =>
    set((state) => (state.isModalOpen === isModalOpen ? state : { isModalOpen })),
}));
