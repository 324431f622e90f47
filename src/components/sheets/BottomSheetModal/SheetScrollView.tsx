import { type ComponentType, createContext, use } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * The library's scroll view, which lets the sheet be dragged when its content is at the top.
 * Undefined outside a sheet.
 */
export const SheetScrollContext = createContext<ComponentType<ScrollViewProps> | undefined>(
  undefined,
);

/** A scroll view for content that may be higher than its sheet. */
export function SheetScrollView(props: ScrollViewProps) {
  const Scroll = use(SheetScrollContext) ?? ScrollView;
  return <Scroll {...props} />;
}
