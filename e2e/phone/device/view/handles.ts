import type { ViewNode } from './ViewNode.ts';

/** The object by which React refers to a view. Only native code can read it. */
export type Handle = object;

const nodes = new WeakMap<Handle, ViewNode>();
/** Views on the screen, by their tags. */
export const shown = new Map<number, ViewNode>();

/**
 * Returns the clone of the view that is on the screen now. The handle may stand for an older one.
 */
export function getView(handle: Handle): ViewNode | undefined {
  const node = nodes.get(handle);
  return node && shown.get(node.tag);
}

/** Makes a handle's copy in the animation context refer to the same view. */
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
