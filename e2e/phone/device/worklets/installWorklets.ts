import { ENGINE, later, performanceNow, run } from '../becomePhone.ts';
import { createBridge } from './createBridge.ts';
import { open, refer } from './parcels.ts';
import {
  animationWorld,
  type Callable,
  clientWorld,
  limitAnimationWorld,
  runInAnimationWorld,
} from './World.ts';

/** The animation context has the packing functions under these names as well. */
const toInnerName = (name: string) => name.replace('createSerializable', '_createSerializable');

function openAnimationWorld(unpackers: string[]) {
  const { global } = animationWorld;
  const bridge = createBridge(animationWorld);
  limitAnimationWorld();
  Object.assign(global, {
    global,
    HermesInternal: ENGINE,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __DEV__: false,
    __workletsModuleProxy: bridge,
    ...Object.fromEntries(
      Object.entries(bridge).flatMap(([name, pack]) =>
        name.startsWith('createSerializable') ? [[toInnerName(name), pack]] : [],
      ),
    ),
    _createSerializableSynchronizable: (value: unknown) => refer(animationWorld, open(value)),
    // The engine runs microtasks by itself.
    __drainMicrotasks: () => undefined,
    _log: () => undefined,
    _toString: String,
    performance: { now: performanceNow },
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      void later(() => global.__runTimeoutCallback?.(id), delay),
    __nativeRequestAnimationFrame: (draw: Callable) => void later(() => draw(performanceNow()), 16),
  });
  runInAnimationWorld('globalThis.evalWithSourceUrl = (code) => (0, eval)(code)');
  // Every script comes as three values: its code, its file name and its source map.
  for (let index = 0; index < unpackers.length; index += 3)
    run(runInAnimationWorld(unpackers[index] ?? '', unpackers[index + 1]));
}

/** Called by the client when it first needs animations. */
export function installWorklets() {
  Object.assign(clientWorld.global, {
    __RUNTIME_KIND: 1,
    __RUNTIME_NAME: 'RN',
    _WORKLET: false,
    __workletsModuleProxy: {
      ...createBridge(clientWorld),
      loadUnpackersWithCode: (...unpackers: string[]) => openAnimationWorld(unpackers),
    },
  });
  return true;
}
