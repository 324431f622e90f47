import { type ComponentType, createContext, use } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** The scroll view that gives way to dragging the sheet; none outside a sheet. */
export const SheetScrollContext = createContext<ComponentType<ScrollViewProps> | undefined>(
  undefined,
);

/** For content that may be longer than its sheet. */
export function SheetScrollView(props: ScrollViewProps) {
  const Scroll = use(SheetScrollContext) ?? ScrollView;
  return <Scroll {...props} />;
}
