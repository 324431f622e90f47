import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/** Marks a late arrival, an early departure or a punch on the next day. */
export const PunchTypeView = ({ typeText }: { typeText: string }) => (
  <View style={styles.pill}>
    <Typography variant="labelSmall" style={styles.text}>
      {typeText}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 25,
    backgroundColor: appColors.WarningLightest,
  },
  text: { color: appColors.Yellow800 },
});
