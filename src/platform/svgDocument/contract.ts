import type { ColorValue, DimensionValue, ViewProps } from 'react-native';

export type SvgDocumentProps = Omit<ViewProps, 'children'> & {
  /** The SVG document as text. It may come from outside, so its scripts never run. */
  xml: string;
  width: DimensionValue;
  height: DimensionValue;
  /** What `currentColor` stands for in the document. */
  color?: ColorValue;
};
