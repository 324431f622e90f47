import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { firstGeneration } from '@/firstGeneration/start/firstGeneration';
import { secondGeneration } from './secondGeneration';

const choose = ({ isRedesignEnabled }: { isRedesignEnabled: boolean }) =>
  isRedesignEnabled ? secondGeneration : firstGeneration;

/** The generation that the person has chosen; testers switch it in their profile. */
export const useGeneration = () => useRedesignStore(choose);
export const getGeneration = () => choose(useRedesignStore.getState());
