import { StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * Says that a choice isn't covered by the company's policy. It can be filed all the same: the
 * approver decides.
 */
export const PolicyNote = ({ text }: { text: string }) => (
  <View role="note" style={styles.box}>
    <IconCreator Icon={drawings.warningCircle} size={18} color={appColors.RED_DEFAULT} />
    <Typography variant="labelMedium" appearance="stateDanger" style={styles.text}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 10,
    marginTop: -8,
    borderRadius: 8,
    backgroundColor: appColors.Error50,
  },
  text: { flex: 1 },
});
