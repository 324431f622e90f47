/*
 * Sends views the events that native code would emit after a layout. `showAgain` calls
 * `tellLayout` for every shown view and `tellBeginning` for those whose tag was not shown before.
 * Frames must be set by then, because both read them from the node.
 */
import { INSETS } from '../plan.ts';
import { tellView } from './events.ts';
import type { ViewNode } from './ViewNode.ts';

/** Sends the layout event to a view whose frame has changed. */
export const tellLayout = (node: ViewNode, before: ViewNode | undefined) => {
  if (!node.properties.onLayout || !node.frame) return;
  const { x, y, width, height } = node.frame;
  // An earlier frame counts only if that clone listened too. A view that gains `onLayout` later
  // thus learns its frame even if it hasn't moved.
  const old = before?.properties.onLayout ? before.frame : undefined;
  if (old && old.x === x && old.y === y && old.width === width && old.height === height) return;
  tellView(node, 'topLayout', { layout: { x, y, width, height }, target: node.tag });
};

/** Sends the events that native views emit when they first appear. */
export function tellBeginning(node: ViewNode) {
  const { viewName, frame, properties } = node;
  // Zeros stand in for a view without a frame.
  const size = { width: frame?.width ?? 0, height: frame?.height ?? 0 };
  if (viewName === 'RNCSafeAreaProvider')
    tellView(node, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...size } });
  if (viewName === 'RNSScreen') {
    tellView(node, 'topWillAppear');
    tellView(node, 'topAppear');
  }
  if (/ModalHostView/.test(viewName)) tellView(node, 'topShow');
  if (viewName === 'RNCViewPager')
    tellView(node, 'topPageSelected', { position: properties.initialPage ?? 0 });
  if (viewName === 'RCTImageView')
    tellView(node, 'topLoad', { source: { width: 100, height: 100 } });
}
