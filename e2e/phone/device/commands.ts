/*
 * Gathers what a journey can make the phone do into one table, so that `main.ts` can look up an
 * order's `name` and call it with its `values`.
 */
import { takeFaults } from './faults.ts';
import { press, sees, type } from './person/act.ts';
import { rest } from './person/appears.ts';
import { openScreen } from './person/openScreen.ts';
import { seesFile } from './person/seesFile.ts';

/** Commands that a journey can send to the phone. */
export const commands = { openScreen, press, rest, sees, seesFile, takeFaults, type };

export type Commands = typeof commands;
/**
 * The outcome carries the `id` of its order, since orders can overlap.
 */
export type Order = { id: number; name: keyof Commands; values: unknown[] };
export type Outcome = { id: number; result?: unknown; failure?: string };
