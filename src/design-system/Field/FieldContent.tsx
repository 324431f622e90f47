import { View, type ViewProps } from 'react-native';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useFieldThemedStyles } from './useFieldThemedStyles';

/** Label and description beside a toggle, for fields that are put together by hand. */
export function FieldContent({ style, ...others }: ViewProps) {
  const { themedStyles } = useFieldThemedStyles('horizontalToggle');
  return (
    <View {...others} style={[themedStyles.labelColumn, layoutSharedStyles.flexGrow, style]} />
  );
}
