/*
 * Draws a label between two lines that share the remaining width equally. The label is shown as it
 * comes, so the caller must have formatted the date.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { label: string; containerStyle?: StyleProp<ViewStyle> };

/**
 * These styles are shared with other components; a change to the look of this line alone belongs
 * in a style of its own.
 */
const { flex, gap6, rowCenter } = layoutSharedStyles;

/** A line with the date, above the first entry of each day. */
export const RequestActivityDateSeparator = ({ label, containerStyle }: Props) => (
  <View testID="workflow-date-separator" style={[rowCenter, gap6, containerStyle]}>
    <Separator style={flex} />
    <Typography variant="bodySmall" appearance="tertiary">
      {label}
    </Typography>
    <Separator style={flex} />
  </View>
);
