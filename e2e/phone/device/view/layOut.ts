import Yoga, {
  Direction,
  Edge,
  MeasureMode,
  Overflow,
  PositionType,
  type Node as YogaNode,
} from 'yoga-layout';
import { INSETS, plan, SCREEN } from '../plan.ts';
import { getLineHeight, measureText } from './measureText.ts';
import { LAYOUT_STYLES } from './styles.ts';
import { isInput, isScroller, isText, type Properties, type ViewNode } from './ViewNode.ts';

export type Frame = {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Position on the screen. `x` and `y` are relative to the parent. */
  pageX: number;
  pageY: number;
};

/**
 * Scroll offsets, open pages and properties that animations have changed, by the view's tag. React
 * doesn't know them.
 */
export const scrolled = new Map<number, { x: number; y: number }>();
export const openPages = new Map<number, number>();
export const animated = new Map<number, Properties>();

/** Views whose size the system decides. */
const SIZES: Record<string, { width: number; height: number }> = {
  AndroidProgressBar: { width: 20, height: 20 },
  AndroidSwitch: { width: 50, height: 30 },
};

const isSurface = ({ viewName }: ViewNode) => /ModalHostView/.test(viewName);
const isDrawing = ({ viewName }: ViewNode) => viewName.startsWith('RNSVGSvgView');
const hasInnerLayout = (node: ViewNode) =>
  !(isText(node) || isInput(node) || isDrawing(node) || SIZES[node.viewName]);

function applyStyles(yoga: YogaNode, properties: Properties) {
  for (const [name, value] of Object.entries(properties)) {
    if (value === undefined || value === null) continue;
    try {
      LAYOUT_STYLES[name]?.(yoga, value as never);
    } catch {
      // `checkProperties` has reported this value already.
    }
  }
}

/** Adds padding for the system's bars, except at edges that the client has turned off. */
function applySafeArea(yoga: YogaNode, { edges, padding }: Properties) {
  for (const [side, edge] of [
    ['top', Edge.Top],
    ['bottom', Edge.Bottom],
  ] as const)
    if (!edges || (edges as Record<string, string>)[side] !== 'off')
      yoga.setPadding(edge, Number(padding ?? 0) + INSETS[side]);
}

function build(node: ViewNode): YogaNode {
  const yoga = Yoga.Node.create();
  const size = SIZES[node.viewName];
  applyStyles(yoga, { ...node.properties, ...animated.get(node.tag) });
  if (node.viewName === 'RNCSafeAreaView') applySafeArea(yoga, node.properties);
  if (isScroller(node)) yoga.setOverflow(Overflow.Scroll);
  if (isSurface(node)) {
    yoga.setPositionType(PositionType.Absolute);
    yoga.setWidth(SCREEN.width);
    yoga.setHeight(SCREEN.height);
  }
  if (size) yoga.setMeasureFunc(() => size);
  if (isText(node)) yoga.setMeasureFunc((width, mode) => measureText(node, width, mode));
  if (isInput(node))
    yoga.setMeasureFunc((width, mode) => ({
      width: mode === MeasureMode.Undefined ? 100 : width,
      height: getLineHeight(node),
    }));
  if (hasInnerLayout(node))
    for (const [index, child] of node.children.entries()) yoga.insertChild(build(child), index);
  return yoga;
}

/** Returns how far a child is moved by scrolling or, in a pager, by the page that is open. */
function getOffset(node: ViewNode, index: number) {
  const { x, y } = scrolled.get(node.tag) ?? { x: 0, y: 0 };
  if (node.viewName !== 'RNCViewPager') return { x, y };
  const page = openPages.get(node.tag) ?? Number(node.properties.initialPage ?? 0);
  const pages = (page - index) * (node.frame?.width ?? 0);
  return { x: plan.isRightToLeft ? -pages : pages, y };
}

function takeFrames(node: ViewNode, yoga: YogaNode | undefined, at: { x: number; y: number }) {
  const { left, top, width, height } = yoga?.getComputedLayout() ?? {
    left: 0,
    top: 0,
    width: 0,
    height: 0,
  };
  // Children of a text or a drawing have no layout of their own and get the frame of their parent.
  node.frame =
    yoga || !node.parent?.frame
      ? { x: left, y: top, width, height, pageX: at.x + left, pageY: at.y + top }
      : node.parent.frame;
  const { pageX, pageY } = node.frame;
  for (const [index, child] of node.children.entries()) {
    const offset = getOffset(node, index);
    child.parent = node;
    const inner = yoga && hasInnerLayout(node) ? yoga.getChild(index) : undefined;
    takeFrames(child, inner, { x: pageX - offset.x, y: pageY - offset.y });
  }
}

/** Sets the frame of every view, with the layout engine that phones use. */
export function layOut(nodes: ViewNode[]) {
  const root = Yoga.Node.create();
  for (const [index, node] of nodes.entries()) root.insertChild(build(node), index);
  root.calculateLayout(
    SCREEN.width,
    SCREEN.height,
    plan.isRightToLeft ? Direction.RTL : Direction.LTR,
  );
  for (const [index, node] of nodes.entries())
    takeFrames(node, root.getChild(index), { x: 0, y: 0 });
  root.freeRecursive();
}
