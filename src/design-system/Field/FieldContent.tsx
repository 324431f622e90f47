import { View, type ViewProps } from 'react-native';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useFieldThemedStyles } from './useFieldThemedStyles';

/**
 * Column for the label and description beside a toggle, for fields that aren't laid out by `Field`.
 */
export function FieldContent({ style, ...others }: ViewProps) {
  const { themedStyles } = useFieldThemedStyles('horizontalToggle');
  return (
    <View {...others} style={[themedStyles.labelColumn, layoutSharedStyles.flexGrow, style]} />
  );
}
