import { createContext } from 'react';
import type { Band } from './findFreePlace';

/** Calls `tell` with the position of a `KeptClear` view, if it is visible. */
export type KeptPart = (tell: (band: Band) => void) => void;

/** The `KeptClear` views of all screens, or those of one sheet. */
export type KeptLayer = Set<KeptPart>;

const screens: KeptLayer = new Set();
let open: readonly KeptLayer[] = [];

export const KeptLayerContext = createContext(screens);

/**
 * Called when a sheet opens. From then on toasts only avoid the views of that sheet, because those
 * behind it can't be used.
 */
export function raiseLayer(layer: KeptLayer): void {
  open = [...open.filter((other) => other !== layer), layer];
}

/**
 * Called when a sheet starts to slide out, instead of after that, so that a toast shown meanwhile
 * doesn't have to move.
 */
export function lowerLayer(layer: KeptLayer): void {
  open = open.filter((other) => other !== layer);
}

export const getKeptParts = (): KeptLayer => open.at(-1) ?? screens;
