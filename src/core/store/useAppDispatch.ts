/*
 * Gives `useDispatch` the store's dispatch type, so that thunks type-check.
 */
import { useDispatch } from 'react-redux';
import type { AppDispatch } from './AppState';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
