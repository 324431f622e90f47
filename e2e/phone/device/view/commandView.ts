/*
 * Carries out the client's commands by changing the state that the layout reads and telling the
 * view what happened. Pages and scroll offsets are stored by tag, so they outlast the nodes, which
 * React replaces. Commands that match no case do nothing.
 */
import { later } from '../becomePhone.ts';
import { tellView } from './events.ts';
import { type Handle, readHandle, shown } from './handles.ts';
import { openPages, scrolled } from './layOut.ts';
import { showAgain } from './shadowTree.ts';
import { isScroller, type ViewNode } from './ViewNode.ts';

function scrollView({ tag }: ViewNode, contentOffset: { x: number; y: number }) {
  // The order matters: the offset has to be stored before the tree is shown again, and the node is
  // looked up afterwards so that the event carries the sizes of the current one. If the view is
  // gone by then, no event is sent.
  scrolled.set(tag, contentOffset);
  showAgain();
  const node = shown.get(tag);
  const getSize = (view?: ViewNode) => ({
    width: view?.frame?.width ?? 0,
    height: view?.frame?.height ?? 0,
  });
  if (node)
    tellView(node, 'topScroll', {
      contentOffset,
      contentSize: getSize(node.children[0]),
      layoutMeasurement: getSize(node),
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    });
}

/** Carries out a command that the client sends to a view, such as `focus` or `scrollTo`. */
export function commandView(handle: Handle, command: string, values: unknown[]) {
  const node = readHandle(handle);
  if (node.viewName === 'RNCViewPager' && /^setPage/.test(command)) {
    openPages.set(node.tag, Number(values[0]));
    tellView(node, 'topPageSelected', { position: values[0] });
    later(showAgain);
  }
  if (command === 'focus') tellView(node, 'topFocus', { target: node.tag });
  if (command === 'blur') tellView(node, 'topBlur', { target: node.tag });
  if (isScroller(node) && command === 'scrollTo')
    scrollView(node, { x: Number(values[0]), y: Number(values[1]) });
}
