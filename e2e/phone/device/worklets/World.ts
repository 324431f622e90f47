import { createContext, runInContext } from 'node:vm';
import { limitEngine } from '../../../../scripts/phoneEngine/limitEngine.ts';
import engineLacks from '../../engineLacks.json' with { type: 'json' };

export type Callable = (...values: unknown[]) => unknown;
type Constructors = Pick<
  typeof globalThis,
  'Array' | 'Error' | 'Map' | 'Object' | 'RegExp' | 'Set'
>;

/** One of the client's two JavaScript worlds. Values don't pass between them; copies do. */
export type World = {
  /** Its own constructors, and the functions that the animation library puts there. */
  global: Constructors & Record<string, Callable>;
};

const context = createContext({});

/** Where the client itself runs. */
export const clientWorld: World = { global: globalThis as unknown as World['global'] };

/** Where animations and gestures run, beside the client. */
export const animationWorld: World = { global: runInContext('globalThis', context) };

/** The second world runs on the phone's engine as well. */
export const limitAnimationWorld = () =>
  runInContext(`(${limitEngine})(${JSON.stringify(engineLacks)})`, context);

export const runInAnimationWorld = (code: string, filename?: string) =>
  runInContext(code, context, { filename });
