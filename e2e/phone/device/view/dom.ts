/*
 * Answers the client's questions about views from the frames that the layout has given them.
 * Callbacks are called before the function returns. A view that is missing or has no frame
 * measures zero everywhere, except in `measureLayout`, which calls `fail`.
 */
import { getView, type Handle } from './handles.ts';
import { textOf } from './ViewNode.ts';

const getFrame = (handle: Handle) => getView(handle)?.frame;

type Tell = (...values: number[]) => void;

/** React Native's functions for measuring views. */
export const measuring = {
  measure: (handle: Handle, tell: Tell) => {
    const { x = 0, y = 0, width = 0, height = 0, pageX = 0, pageY = 0 } = getFrame(handle) ?? {};
    tell(x, y, width, height, pageX, pageY);
  },
  measureInWindow: (handle: Handle, tell: Tell) => {
    const { pageX = 0, pageY = 0, width = 0, height = 0 } = getFrame(handle) ?? {};
    tell(pageX, pageY, width, height);
  },
  // Subtracts page positions, so neither view has to contain the other: a view at `pageX` 120
  // measured against one at 100 gets 20.
  measureLayout: (handle: Handle, relative: Handle, fail: () => void, tell: Tell) => {
    const [frame, from] = [getFrame(handle), getFrame(relative)];
    if (frame && from)
      tell(frame.pageX - from.pageX, frame.pageY - from.pageY, frame.width, frame.height);
    else fail();
  },
  getBoundingClientRect: (handle: Handle) => {
    const { pageX = 0, pageY = 0, width = 0, height = 0 } = getFrame(handle) ?? {};
    return [pageX, pageY, width, height];
  },
};

/** The DOM functions that React Native supports. */
export const dom = {
  ...measuring,
  compareDocumentPosition: () => 0,
  // Children and parents are returned as React's fibers, not as view nodes.
  getChildNodes: (handle: Handle) => getView(handle)?.children.map(({ fiber }) => fiber) ?? [],
  getParentNode: (handle: Handle) => getView(handle)?.parent?.fiber ?? null,
  getScrollPosition: () => [0, 0],
  getTextContent: (handle: Handle) => {
    const view = getView(handle);
    return view ? textOf(view) : '';
  },
  // A view counts as connected even before it has a frame.
  isConnected: (handle: Handle) => getView(handle) !== undefined,
  linkRootNode: () => ({}),
};
