import type { Frame } from './layOut.ts';

export type Properties = Record<string, unknown>;

/** React's record of a component. `return` leads to the component around it. */
export type Fiber = {
  return: Fiber | null;
  type: unknown;
  ref: unknown;
};

/** A native view as React describes it. Committed nodes never change: React clones them. */
export type ViewNode = {
  tag: number;
  viewName: string;
  properties: Properties;
  fiber: Fiber;
  children: ViewNode[];
  parent?: ViewNode;
  frame?: Frame;
};

export const isText = ({ viewName }: ViewNode) => viewName === 'RCTText';
export const isInput = ({ viewName }: ViewNode) => viewName === 'AndroidTextInput';
export const isScroller = ({ viewName }: ViewNode) => /ScrollView$/.test(viewName);

/** Returns the text in a view. */
export const textOf = (node: ViewNode): string =>
  node.viewName === 'RCTRawText'
    ? String(node.properties.text ?? '')
    : node.children.map(textOf).join('');

/** Names the components around a view, innermost first, so that a fault says where it is. */
export function namePlace({ fiber }: ViewNode): string {
  const names: string[] = [];
  for (let at: Fiber | null = fiber; at && names.length < 6; at = at.return) {
    const { displayName, name } = Object(at.type) as { displayName?: string; name?: string };
    const found = displayName ?? name;
    if (found && found.length > 2) names.push(found);
  }
  return names.join(' < ');
}
