/*
 * Draws a pressable row with an icon and a text, and passes the remaining props on to Pressable.
 */
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * Children and style are left out of the accepted props because the row sets both itself. isChosen
 * changes only the background, so callers pass a matching aria-checked or aria-current along with
 * it.
 */
type Props = Omit<PressableProps, 'children' | 'style'> & {
  icon: string;
  text: string;
  isChosen: boolean;
};

/** An option in a list of views. The caller sets its role and its state for screen readers. */
export const ChoiceRow = ({ icon, text, isChosen, ...pressable }: Props) => (
  <Pressable
    {...pressable}
    style={({ pressed }) => [styles.row, (pressed || isChosen) && styles.chosen]}
  >
    <Picture source={icon} size={24} />
    <Typography variant="titleSmall">{text}</Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  chosen: { backgroundColor: appColors.GRAY100 },
});
