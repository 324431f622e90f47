import { createContext } from 'react';
import type { Band } from './findFreePlace';

/** Tells where it stands, if it is on screen. */
export type KeptPart = (tell: (band: Band) => void) => void;

/** What messages leave free: of the screens, or of a sheet above them. */
export type KeptLayer = Set<KeptPart>;

const screens: KeptLayer = new Set();
let open: readonly KeptLayer[] = [];

export const KeptLayerContext = createContext(screens);

/** From now on only this one counts: what lies behind a sheet can be neither read nor pressed. */
export function raiseLayer(layer: KeptLayer): void {
  open = [...open.filter((other) => other !== layer), layer];
}

/** A sheet that begins to slide out makes way at once, or a message would move when it is gone. */
export function lowerLayer(layer: KeptLayer): void {
  open = open.filter((other) => other !== layer);
}

export const getKeptParts = (): KeptLayer => open.at(-1) ?? screens;
