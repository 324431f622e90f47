import type { ViewNode } from './ViewNode.ts';

/** What React holds in place of a view: an object that only the native side can read. */
export type Handle = object;

const nodes = new WeakMap<Handle, ViewNode>();
/** What is on the screen, by tag. */
export const shown = new Map<number, ViewNode>();

/** The view as it is on the screen now, whichever of its clones the handle stands for. */
export function getView(handle: Handle): ViewNode | undefined {
  const node = nodes.get(handle);
  return node && shown.get(node.tag);
}

/** A copy of a handle, made for the world of animations, stands for the same view. */
export function shareHandle(from: Handle, to: Handle) {
  const node = nodes.get(from);
  if (node) nodes.set(to, node);
}

export const readHandle = (handle: Handle): ViewNode => {
  const node = nodes.get(handle);
  if (!node) throw new Error('React asked for a view that was never made');
  return node;
};

export const toHandle = (node: ViewNode): Handle => {
  const handle = {};
  nodes.set(handle, node);
  return handle;
};
