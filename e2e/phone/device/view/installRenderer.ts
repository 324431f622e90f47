/*
 * Gives React's renderer a `nativeFabricUIManager` of plain functions, so that its commits build
 * view nodes in memory. Handles pass through the create, clone and append calls into
 * `shadowTree.ts`; top-level views gather in a child set, and `completeRoot` gives that set to
 * `showViews`, which lays it out and sends events. `installRenderer` must run before the renderer
 * is loaded, because the renderer reads these globals as it starts.
 */
import { later } from '../becomePhone.ts';
import { commandView } from './commandView.ts';
import { measuring } from './dom.ts';
import { getPriority, PRIORITIES, setDispatch } from './events.ts';
import { getView, type Handle } from './handles.ts';
import { appendView, cloneView, createView, showViews } from './shadowTree.ts';
import type { Properties } from './ViewNode.ts';

/** The native functions that React Native's renderer calls, under the names that it uses. */
const renderer = {
  ...measuring,
  createNode: createView,
  // Passes on the view alone, so that no further argument can land in the `children` or `changes`
  // of `cloneView`.
  cloneNode: (view: Handle) => cloneView(view),
  // The default is an empty list because `cloneView` keeps the old children when it gets
  // `undefined`.
  cloneNodeWithNewChildren: (view: Handle, children: Handle[] = []) => cloneView(view, children),
  cloneNodeWithNewProps: (view: Handle, changes: Properties) => cloneView(view, undefined, changes),
  cloneNodeWithNewChildrenAndProps: (
    view: Handle,
    ...rest: [Properties] | [Handle[], Properties]
  ) => (rest.length === 1 ? cloneView(view, [], rest[0]) : cloneView(view, rest[0], rest[1])),
  appendChild: appendView,
  // A set is a plain array, so the order of the `appendChildToSet` calls is the order of the
  // roots.
  createChildSet: (): Handle[] => [],
  appendChildToSet: (set: Handle[], view: Handle) => void set.push(view),
  completeRoot: (_root: number, views: Handle[]) => showViews(views),
  registerEventHandler: setDispatch,
  dispatchCommand: commandView,
  // Changes the shown clone in place. If the view isn't on the screen, the changes go into an
  // object that is thrown away.
  setNativeProps: (view: Handle, changes: Properties) =>
    void Object.assign(getView(view)?.properties ?? {}, changes),
  configureNextLayoutAnimation: (_: unknown, done: () => void) => void later(done),
  sendAccessibilityEvent: () => undefined,
  setIsJSResponder: () => undefined,
  // The answer goes through the callback, and it is `null` for every point.
  findNodeAtPoint: (_view: Handle, _x: number, _y: number, tell: (found: null) => void) =>
    tell(null),
  unstable_DefaultEventPriority: PRIORITIES.ordinary,
  unstable_DiscreteEventPriority: PRIORITIES.press,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: getPriority,
};

export const installRenderer = () =>
  Object.assign(globalThis, {
    nativeFabricUIManager: renderer,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  });
