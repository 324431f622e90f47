/*
 * Stacks fields in a column, with a gap that depends on whether the group holds toggles.
 */
import { View, type ViewProps } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

type Props = ViewProps & { toggleGroup?: boolean };

/**
 * The two kinds of group have their own style names, `DS-FieldGroup-true` and
 * `DS-FieldGroup-false`, because their gaps come from different tokens.
 */
export const useFieldGroupThemedStyles = (toggleGroup: boolean) =>
  useBaseThemedStyles(`DS-FieldGroup-${toggleGroup}`, ({ dimensions }) => {
    const { vertical, horizontal } = dimensions.comp.fieldGroup;
    const { gap } = toggleGroup ? horizontal.toggleGroup : vertical.default;
    return { root: { flexDirection: 'column' as const, gap } };
  });

export function FieldGroup({ toggleGroup = false, style, ...others }: Props) {
  const { themedStyles } = useFieldGroupThemedStyles(toggleGroup);
  return <View {...others} style={[themedStyles.root, style]} />;
}
