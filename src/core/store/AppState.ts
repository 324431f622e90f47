import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/**
 * The state of the store. The module that creates the store adds the slices to this interface, so
 * that `core` doesn't depend on them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: extended where the store is created.
export interface AppState {}

export type AppDispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
