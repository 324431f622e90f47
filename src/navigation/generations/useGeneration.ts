import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { first } from '@/firstGeneration/start/firstGeneration';
import { second } from './second';

const choose = ({ isRedesignEnabled }: { isRedesignEnabled: boolean }) =>
  isRedesignEnabled ? second : first;

/** The look that the person has chosen; testers switch it in their profile. */
export const useGeneration = () => useRedesignStore(choose);
export const getGeneration = () => choose(useRedesignStore.getState());
