import { later } from '../becomePhone.ts';
import { blame } from '../faults.ts';
import { INSETS } from '../plan.ts';
import { checkProperties } from './checkProperties.ts';
import { tellView } from './events.ts';
import { type Handle, readHandle, shown, toHandle } from './handles.ts';
import { layOut, openPages, scrolled } from './layOut.ts';
import { isScroller, namePlace, type Properties, type ViewNode } from './ViewNode.ts';

let roots: ViewNode[] = [];

export const getRoots = () => roots;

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

/** React has a new picture: it is laid out, and the views hear what native ones tell. */
export function showViews(handles: Handle[]) {
  roots = handles.map(readHandle);
  showAgain();
}

export function showAgain() {
  layOut(roots);
  const before = new Map(shown);
  shown.clear();
  for (const root of roots) collect(root);
  for (const node of shown.values()) {
    tellLayout(node, before.get(node.tag));
    if (!before.has(node.tag)) tellBeginning(node);
  }
}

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

const tellLayout = (node: ViewNode, before: ViewNode | undefined) => {
  if (!node.properties.onLayout || !node.frame) return;
  const { x, y, width, height } = node.frame;
  const old = before?.properties.onLayout ? before.frame : undefined;
  if (old && old.x === x && old.y === y && old.width === width && old.height === height) return;
  tellView(node, 'topLayout', { layout: { x, y, width, height }, target: node.tag });
};

/** What native views say of themselves when they first appear. */
function tellBeginning(node: ViewNode) {
  const { viewName, frame, properties } = node;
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

/** What the client orders a view to do. */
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

export function scrollView({ tag }: ViewNode, contentOffset: { x: number; y: number }) {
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
