import { openAlerts } from '../native/systemAlerts.ts';
import { SCREEN } from '../plan.ts';
import { animated } from '../view/layOut.ts';
import { getRoots } from '../view/shadowTree.ts';
import { isInput, isText, textOf, type ViewNode } from '../view/ViewNode.ts';

const isModal = ({ viewName }: ViewNode) => /ModalHostView/.test(viewName);

function isHidden(node: ViewNode): boolean {
  const { tag, properties, frame } = node;
  const { display, opacity } = { ...properties, ...animated.get(tag) };
  const { pageX = 0, width = 0 } = frame ?? {};
  const isBeside = width > 0 && (pageX + width <= 0 || pageX >= SCREEN.width);
  const hasNoRoom = isText(node) && width < 1 && textOf(node) !== '';
  return display === 'none' || opacity === 0 || isBeside || hasNoRoom;
}

/** Screens below the topmost stay drawn on a phone; only that one is seen. */
const getSeenChildren = ({ viewName, children }: ViewNode) =>
  viewName === 'RNSScreenStack' ? children.slice(-1) : children;

/** Everything on the screen in the order in which it is drawn: what comes later lies above. */
export function see(): ViewNode[] {
  const ordinary: ViewNode[] = [];
  const above: ViewNode[] = [];
  const walk = (node: ViewNode, layer: ViewNode[]) => {
    if (isHidden(node)) return;
    const own = isModal(node) ? above : layer;
    own.push(node);
    for (const child of getSeenChildren(node)) walk(child, own);
  };
  for (const root of getRoots()) walk(root, ordinary);
  return [...ordinary, ...above];
}

/** What a finger can reach: a window that lies above takes every touch, also while it only covers. */
export function seeWithinReach(): ViewNode[] {
  const seen = see();
  return seen.slice(Math.max(0, seen.findLastIndex(isModal)));
}

/** Icons, which are letters of a face of their own, and marks that only turn the direction. */
const UNREADABLE = /\p{Private_Use}|\p{Format}/gu;

/** The words of a view, each text apart. */
const getText = (node: ViewNode): string =>
  (isText(node)
    ? textOf(node).replace(UNREADABLE, '').replace(/\s+/g, ' ')
    : node.children.map(getText).join(' ')
  ).trim();

/** Others read it, a screen reader passes it over. */
const isUntold = ({ properties, parent }: ViewNode): boolean =>
  properties.importantForAccessibility === 'no-hide-descendants' || (!!parent && isUntold(parent));

/** What a screen reader would call it: a label beside it goes before its own. */
export function getName(node: ViewNode, seen: ViewNode[]): string {
  const { accessibilityLabel, accessibilityLabelledBy = [], placeholder } = node.properties;
  const ids = [accessibilityLabelledBy].flat();
  const label = seen.find((other) => ids.includes(other.properties.nativeID) && !isUntold(other));
  return String(label ? getText(label) : (accessibilityLabel ?? placeholder ?? getText(node)));
}

/** All that somebody can read, from top to bottom; what stands in a field is set in brackets. */
export function seeTexts(): string[] {
  const texts = see().flatMap((node) => {
    if (isText(node)) return getText(node);
    const { text, placeholder } = node.properties;
    return isInput(node) ? `[${text || placeholder || ''}]` : [];
  });
  return [...texts, ...openAlerts.flatMap((alert) => alert.texts)].filter(Boolean);
}
