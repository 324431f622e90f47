import { createContext, runInContext } from 'node:vm';
import { limitEngine } from '../../../../scripts/phoneEngine/limitEngine.ts';
import engineLacks from '../../engineLacks.json' with { type: 'json' };

export type Callable = (...values: unknown[]) => unknown;
type Constructors = Pick<
  typeof globalThis,
  'Array' | 'Error' | 'Map' | 'Object' | 'RegExp' | 'Set'
>;

/** One of the client's two JavaScript contexts. They exchange copies of values, not references. */
export type World = {
  /**
   * The context's own constructors, and the functions that the animation library adds to its
   * globals.
   */
  global: Constructors & Record<string, Callable>;
};

const context = createContext({});

/** The context in which the client runs. */
export const clientWorld: World = { global: globalThis as unknown as World['global'] };

/** The context in which animations and gestures run. */
export const animationWorld: World = { global: runInContext('globalThis', context) };

/** Removes what the phone's engine lacks from the animation context as well. */
export const limitAnimationWorld = () =>
  runInContext(`(${limitEngine})(${JSON.stringify(engineLacks)})`, context);

export const runInAnimationWorld = (code: string, filename?: string) =>
  runInContext(code, context, { filename });
