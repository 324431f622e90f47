import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { CustomText } from '@/design-system/text/CustomText';
import { fontPresets } from '@/design-system/text/fontPresets/fontPresets';

/** What is wrong with the field above it. */
export function FieldMessage({ error }: { error?: string }) {
  if (!error) return null;
  return <CustomText role="alert" text={error} style={[fontPresets.medium14, styles.error]} />;
}

const styles = StyleSheet.create({ error: { marginTop: 5, color: appColors.RedBold } });
