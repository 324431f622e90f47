import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/** The store's state. The store itself fills this in, so that the core needs to know no slice. */
// biome-ignore lint/suspicious/noEmptyInterface: merged with the slices where the store is made
export interface AppState {}

export type AppDispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
