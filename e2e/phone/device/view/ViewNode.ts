import type { Frame } from './layOut.ts';

export type Properties = Record<string, unknown>;

/** What React keeps about a component; from a view, the way up leads through everything around it. */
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

/** The words in a view, as somebody would read them. */
export const textOf = (node: ViewNode): string =>
  node.viewName === 'RCTRawText'
    ? String(node.properties.text ?? '')
    : node.children.map(textOf).join('');

/** The components around a view, from the inside, for a fault to say where it lies. */
export function namePlace({ fiber }: ViewNode): string {
  const names: string[] = [];
  for (let at: Fiber | null = fiber; at && names.length < 6; at = at.return) {
    const { displayName, name } = Object(at.type) as { displayName?: string; name?: string };
    const found = displayName ?? name;
    if (found && found.length > 2) names.push(found);
  }
  return names.join(' < ');
}
