import type { ColorValue, DimensionValue, ViewProps } from 'react-native';

export type SvgDocumentProps = Omit<ViewProps, 'children'> & {
  /** The whole document as text. It may come from outside: it is drawn, never run. */
  xml: string;
  width: DimensionValue;
  height: DimensionValue;
  /** What `currentColor` stands for in the document. */
  color?: ColorValue;
};
