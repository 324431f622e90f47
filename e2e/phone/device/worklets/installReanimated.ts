/*
 * Connects the animation library to the views and events of this device. In the animation context,
 * `_updateProps` stores changed properties in `animated`, from which the layout reads them, and
 * `_measure` returns frames. In the client's context, a proxy registers handlers in
 * `animationHandlers`, and these run in the animation context when an event comes.
 */
import { performanceNow, run } from '../becomePhone.ts';
import { standIn } from '../native/standIn.ts';
import { animationHandlers } from '../view/events.ts';
import { getView, type Handle } from '../view/handles.ts';
import { animated } from '../view/layOut.ts';
import type { Properties } from '../view/ViewNode.ts';
import { open } from './parcels.ts';
import { animationWorld, type Callable, clientWorld } from './World.ts';

type Update = { shadowNodeWrapper: Handle; updates: Properties };

/** Feature flags that are on by default in the native code of the library. */
const FLAGS = new Set([
  'EXPERIMENTAL_CSS_ANIMATIONS_FOR_SVG_COMPONENTS',
  'USE_COMMIT_HOOK_ONLY_FOR_REACT_COMMITS',
  'FORCE_REACT_RENDER_FOR_SETTLED_ANIMATIONS',
]);

/**
 * Grows with each registration and never goes back, so an id isn't used again after its handler is
 * removed.
 */
let lastHandler = 0;

/** Installs the native functions of the animation library, which changes views without React. */
export function installReanimated() {
  Object.assign(animationWorld.global, {
    _updateProps: (changes: Update[]) => {
      for (const { shadowNodeWrapper, updates } of changes) {
        const view = getView(shadowNodeWrapper);
        // New values are laid over earlier ones: `{ width: 10 }` followed by `{ height: 5 }` keeps
        // both. Changes to a view that isn't on the screen are dropped.
        if (view) animated.set(view.tag, { ...animated.get(view.tag), ...updates });
      }
    },
    // Gives `null` for a view that is not on the screen or has no frame yet.
    _measure: (view: Handle) => getView(view)?.frame ?? null,
    _getAnimationTimestamp: performanceNow,
    _dispatchCommand: () => undefined,
    _notifyAboutProgress: () => undefined,
    _notifyAboutEnd: () => undefined,
    _setGestureState: () => undefined,
    _obtainProp: () => '',
    _maybeFlushUIUpdatesQueue: () => undefined,
  });
  Object.assign(clientWorld.global, {
    _REANIMATED_IS_REDUCED_MOTION: false,
    __reanimatedModuleProxy: standIn({
      registerEventHandler(handler: unknown, name: string, tag: number) {
        // Opened at registration, so that a handler that was not packed throws here and not at the
        // first event.
        const { unpack } = open(handler);
        lastHandler += 1;
        animationHandlers.set(lastHandler, {
          name,
          tag,
          // Unpacks at each event; a worklet's parcel remembers its result, so it stays the same
          // function.
          run: (event) => run(unpack(animationWorld) as Callable, event),
        });
        return lastHandler;
      },
      unregisterEventHandler: (id: number) => void animationHandlers.delete(id),
      getStaticFeatureFlag: (name: string) => FLAGS.has(name),
      getSettledUpdates: () => [],
      subscribeForKeyboardEvents: () => 0,
    }),
  });
  return true;
}
