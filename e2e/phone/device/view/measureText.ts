import { MeasureMode } from 'yoga-layout';
import { textOf, type ViewNode } from './ViewNode.ts';

/** Average width of a letter in the client's fonts, relative to the font size. */
const LETTER = 0.52;

const findStyle = (node: ViewNode, name: string): unknown =>
  node.properties[name] ?? node.children.map((child) => findStyle(child, name)).find(Boolean);

export function getLineHeight(node: ViewNode): number {
  const lineHeight = findStyle(node, 'lineHeight');
  const fontSize = Number(findStyle(node, 'fontSize') ?? 14);
  return typeof lineHeight === 'number' ? lineHeight : Math.ceil(fontSize * 1.25);
}

/** Estimates the size of a text, so that rows are about as high as on a phone. */
export function measureText(node: ViewNode, width: number, mode: MeasureMode) {
  const letter = Number(findStyle(node, 'fontSize') ?? 14) * LETTER;
  const most = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
  // A line always has room for one letter.
  const line = Math.max(most, letter);
  const lengths = textOf(node)
    .split('\n')
    .map((line) => line.length * letter);
  const lines = lengths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / line)), 0);
  const { numberOfLines } = node.properties;
  return {
    width: mode === MeasureMode.Exactly ? width : Math.min(Math.max(...lengths), most),
    height: Math.min(lines, Number(numberOfLines) || lines) * getLineHeight(node),
  };
}
