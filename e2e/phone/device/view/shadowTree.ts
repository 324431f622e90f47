/*
 * Keeps the tree of views that React builds and puts it on the screen. React creates and clones
 * nodes through handles, then `showViews` stores the new roots and `showAgain` lays them out,
 * refills `shown` and sends events. `showAgain` also serves for a new layout of the same roots,
 * without a commit.
 */
import { blame } from '../faults.ts';
import { checkProperties } from './checkProperties.ts';
import { type Handle, readHandle, shown, toHandle } from './handles.ts';
import { layOut } from './layOut.ts';
import { tellBeginning, tellLayout } from './nativeEvents.ts';
import { namePlace, type Properties, type ViewNode } from './ViewNode.ts';

let roots: ViewNode[] = [];

export const getRoots = () => roots;

/**
 * Drops `undefined` but keeps `null`: `{ a: undefined, b: null }` becomes `{ b: null }`.
 */
const withoutGaps = (properties: Properties | null) =>
  Object.fromEntries(Object.entries(properties ?? {}).filter(([, value]) => value !== undefined));

export function createView(
  tag: number,
  viewName: string,
  _root: number,
  properties: Properties | null,
  fiber: ViewNode['fiber'],
): Handle {
  const node = { tag, viewName, properties: withoutGaps(properties), fiber, children: [] };
  checkProperties(node, node.properties);
  return toHandle(node);
}

export function cloneView(handle: Handle, children?: Handle[], changes?: Properties): Handle {
  const old = readHandle(handle);
  if (changes) checkProperties(old, changes);
  // The clone keeps the tag, by which `shown` finds the newest version. Its list of children is a
  // new array, so that `appendView` on the clone doesn't change the old node.
  return toHandle({
    ...old,
    properties: { ...old.properties, ...changes },
    children: children ? children.map(readHandle) : [...old.children],
  });
}

export const appendView = (parent: Handle, child: Handle) => {
  readHandle(parent).children.push(readHandle(child));
  return parent;
};

/** Called when React has committed a new tree. */
export function showViews(handles: Handle[]) {
  roots = handles.map(readHandle);
  showAgain();
}

export function showAgain() {
  layOut(roots);
  // A copy is needed because `shown` is emptied and refilled in place; other modules hold the same
  // map.
  const before = new Map(shown);
  shown.clear();
  for (const root of roots) collect(root);
  // Starts only after all roots are collected, so that the first event already finds the whole new
  // tree in `shown`.
  for (const node of shown.values()) {
    tellLayout(node, before.get(node.tag));
    if (!before.has(node.tag)) tellBeginning(node);
  }
}

/**
 * Adds a parent before its children. A map keeps the order of insertion, so `showAgain` sends
 * events in that order too.
 */
function collect(node: ViewNode) {
  shown.set(node.tag, node);
  for (const child of node.children) {
    if (child.viewName === 'RCTRawText' && !/Text$/.test(node.viewName))
      blame(
        `The text "${child.properties.text}" lies outside a text component, in ${namePlace(node)}`,
      );
    collect(child);
  }
}
