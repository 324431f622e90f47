/*
 * Hands back the row itself, so the list measures it directly.
 */
import type { KeepSize } from './contract';

export const keepSize: KeepSize = (row) => row;
