/*
 * Fills the space of a list without rows with a grey picture above a centred text. While `loading`
 * is set, a bare view takes their place, so that a list isn't called empty before its rows had a
 * chance to arrive.
 */
import { StyleSheet, View } from 'react-native';
import { emptyList } from '@/design-system/images/illustrations/emptyList';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = { text: string; loading?: boolean; testId?: string; emptyTestId?: string };

/** The text of an empty list; nothing while the list still loads. */
export function EmptyList({ text, loading = false, testId, emptyTestId }: Props) {
  const { theme } = useAppContext();
  // The two states carry different test ids: `emptyTestId` marks this blank view, `testId` the
  // message.
  if (loading) return <View testID={emptyTestId} />;
  return (
    <View testID={testId} style={styles.box}>
      <Picture source={emptyList} size={80} color={appColors.GRAY400} />
      <CustomText text={text} style={[TextStyles(theme).textSemiBold16GRAY900, styles.text]} />
    </View>
  );
}

/**
 * `flex: 1` centres the message in the height that the parent gives.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { textAlign: 'center' },
});
