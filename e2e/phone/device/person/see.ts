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

/** On a phone, screens below the topmost one stay rendered but can't be seen. */
const getSeenChildren = ({ viewName, children }: ViewNode) =>
  viewName === 'RNSScreenStack' ? children.slice(-1) : children;

/** Returns all visible views in drawing order: later ones lie above earlier ones. */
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

/**
 * Returns the views that can be touched. An open modal takes all touches, even beside its content.
 */
export function seeWithinReach(): ViewNode[] {
  const seen = see();
  return seen.slice(Math.max(0, seen.findLastIndex(isModal)));
}

/**
 * Icons, which are characters of an icon font, and invisible characters that set the text
 * direction.
 */
const UNREADABLE = /\p{Private_Use}|\p{Format}/gu;

/** Returns the text of a view, with spaces between its parts. */
const getText = (node: ViewNode): string =>
  (isText(node)
    ? textOf(node).replace(UNREADABLE, '').replace(/\s+/g, ' ')
    : node.children.map(getText).join(' ')
  ).trim();

/** Whether screen readers skip the view. */
const isUntold = ({ properties, parent }: ViewNode): boolean =>
  properties.importantForAccessibility === 'no-hide-descendants' || (!!parent && isUntold(parent));

/**
 * Returns the name by which a screen reader announces the view. A label beside the view takes
 * precedence over its own.
 */
export function getName(node: ViewNode, seen: ViewNode[]): string {
  const { accessibilityLabel, accessibilityLabelledBy = [], placeholder } = node.properties;
  const ids = [accessibilityLabelledBy].flat();
  const label = seen.find((other) => ids.includes(other.properties.nativeID) && !isUntold(other));
  return String(label ? getText(label) : (accessibilityLabel ?? placeholder ?? getText(node)));
}

/** Returns all visible texts in drawing order. The content of a field is in brackets. */
export function seeTexts(): string[] {
  const texts = see().flatMap((node) => {
    if (isText(node)) return getText(node);
    const { text, placeholder } = node.properties;
    return isInput(node) ? `[${text || placeholder || ''}]` : [];
  });
  return [...texts, ...openAlerts.flatMap((alert) => alert.texts)].filter(Boolean);
}
