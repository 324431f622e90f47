/*
 * Translates style properties into calls on a Yoga node. `applyStyles` looks up each property name
 * in `LAYOUT_STYLES` and passes over names that have no entry, so a colour has no effect on
 * layout. Properties that take words go through `oneOf`, which throws for an unknown word, and the
 * families for padding, margin, border and position are generated from two tables of edges by
 * `forEdges`. Lengths and flex factors go to Yoga as they come.
 */
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';

/**
 * A value of type `never` lets setters that expect different types share one table. The caller has
 * to cast, as `applyStyles` does.
 */
type Setter = (node: YogaNode, value: never) => void;

/**
 * Serves `alignContent`, `alignItems` and `alignSelf` alike, so each of them accepts all of these
 * words.
 */
const ALIGN = {
  auto: Align.Auto,
  baseline: Align.Baseline,
  center: Align.Center,
  end: Align.FlexEnd,
  'flex-end': Align.FlexEnd,
  'flex-start': Align.FlexStart,
  'space-around': Align.SpaceAround,
  'space-between': Align.SpaceBetween,
  'space-evenly': Align.SpaceEvenly,
  start: Align.FlexStart,
  stretch: Align.Stretch,
};
const JUSTIFY = {
  center: Justify.Center,
  end: Justify.FlexEnd,
  'flex-end': Justify.FlexEnd,
  'flex-start': Justify.FlexStart,
  'space-around': Justify.SpaceAround,
  'space-between': Justify.SpaceBetween,
  'space-evenly': Justify.SpaceEvenly,
  start: Justify.FlexStart,
};
/**
 * The keys are the part of a property name that follows `padding`, `margin` or `border`; the empty
 * key yields `padding` itself. Block edges are always top and bottom, whereas `Start` and `End`
 * follow the direction that `layOut` passes to `calculateLayout`.
 */
const EDGES = {
  '': Edge.All,
  Block: Edge.Vertical,
  BlockEnd: Edge.Bottom,
  BlockStart: Edge.Top,
  Bottom: Edge.Bottom,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Inline: Edge.Horizontal,
  InlineEnd: Edge.End,
  InlineStart: Edge.Start,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  Top: Edge.Top,
  Vertical: Edge.Vertical,
};
/**
 * These keys are whole property names, unlike those of `EDGES`, and are used unchanged.
 */
const POSITIONS = {
  bottom: Edge.Bottom,
  end: Edge.End,
  inset: Edge.All,
  insetBlock: Edge.Vertical,
  insetInline: Edge.Horizontal,
  insetInlineEnd: Edge.End,
  insetInlineStart: Edge.Start,
  left: Edge.Left,
  right: Edge.Right,
  start: Edge.Start,
  top: Edge.Top,
};

/**
 * Creates the setter of a property that accepts only these words. As on Android, any other throws.
 */
const oneOf =
  <Value>(words: Record<string, Value>, set: (node: YogaNode, value: Value) => void) =>
  (node: YogaNode, word: string) => {
    // For `display: 'grid'` nothing is found, and the message reads `knows contents, flex, none`.
    // `applyStyles` catches the error, so only this property is left out of the layout.
    const value = words[word];
    if (value === undefined) throw new Error(`knows ${Object.keys(words).join(', ')}`);
    set(node, value);
  };

/**
 * Makes pairs of a property name and its setter, ready for `Object.fromEntries`. With `EDGES` and
 * the prefix `padding`, the entry `InlineStart` becomes `paddingInlineStart`, which calls
 * `setPadding(Edge.Start, value)`.
 */
const forEdges = (
  edges: Record<string, Edge>,
  toName: (edge: string) => string,
  set: (node: YogaNode, edge: Edge, value: never) => void,
) =>
  Object.entries(edges).map(([name, edge]): [string, Setter] => [
    toName(name),
    (node, value) => set(node, edge, value),
  ]);

/** Setters of the layout engine, by the names of the style properties. */
export const LAYOUT_STYLES: Record<string, Setter> = {
  alignContent: oneOf(ALIGN, (node, value) => node.setAlignContent(value)),
  alignItems: oneOf(ALIGN, (node, value) => node.setAlignItems(value)),
  alignSelf: oneOf(ALIGN, (node, value) => node.setAlignSelf(value)),
  // The conversion lets a numeric string through as well: `'1.5'` becomes 1.5.
  aspectRatio: (node, value) => node.setAspectRatio(Number(value)),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  display: oneOf(
    { contents: Display.Contents, flex: Display.Flex, none: Display.None },
    (node, value) => node.setDisplay(value),
  ),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: oneOf(
    {
      column: FlexDirection.Column,
      'column-reverse': FlexDirection.ColumnReverse,
      row: FlexDirection.Row,
      'row-reverse': FlexDirection.RowReverse,
    },
    (node, value) => node.setFlexDirection(value),
  ),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: oneOf(
    { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse },
    (node, value) => node.setFlexWrap(value),
  ),
  // Yoga stores this apart from the row and column gaps and prefers the specific one. With `gap:
  // 8` and `rowGap: 4`, rows are 4 apart and columns 8, whichever property comes first.
  gap: (node, value) => node.setGap(Gutter.All, value),
  // Yoga itself reads numbers, percentages such as `'50%'` and the word `auto` here.
  height: (node, value) => node.setHeight(value),
  justifyContent: oneOf(JUSTIFY, (node, value) => node.setJustifyContent(value)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: oneOf(
    { hidden: Overflow.Hidden, scroll: Overflow.Scroll, visible: Overflow.Visible },
    (node, value) => node.setOverflow(value),
  ),
  position: oneOf(
    {
      absolute: PositionType.Absolute,
      relative: PositionType.Relative,
      static: PositionType.Static,
    },
    (node, value) => node.setPositionType(value),
  ),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  width: (node, value) => node.setWidth(value),
  ...Object.fromEntries([
    ...forEdges(POSITIONS, String, (node, edge, value) => node.setPosition(edge, value)),
    ...forEdges(
      EDGES,
      (edge) => `padding${edge}`,
      (node, edge, value) => node.setPadding(edge, value),
    ),
    ...forEdges(
      EDGES,
      (edge) => `margin${edge}`,
      (node, edge, value) => node.setMargin(edge, value),
    ),
    ...forEdges(
      EDGES,
      (edge) => `border${edge}Width`,
      (node, edge, value) => node.setBorder(edge, value),
    ),
  ]),
};
