/*
 * Places a checkbox beside a title and an optional subtitle. The parent owns the state:
 * `setToggle` receives the new value, and the tick changes once `toggle` does.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { CustomCheckBox } from '../CustomCheckBox/CustomCheckBox';

type Props = {
  title: string;
  subtitle?: string;
  toggle: boolean;
  setToggle: (isTicked: boolean) => void;
};

/** A checkbox with a label. A press on the label toggles it too. */
export function LabelledCheckBox({ title, subtitle, toggle, setToggle }: Props) {
  const text = TextStyles(useAppContext().theme);
  // The row is kept out of the keyboard's tab order, so the checkbox isn't reached twice. The
  // checkbox gets the title as its accessible name, since the visible text lies outside it.
  return (
    <Pressable tabIndex={-1} onPress={() => setToggle(!toggle)} style={styles.row}>
      <CustomCheckBox toggle={toggle} setToggle={setToggle} aria-label={title} />
      <View style={styles.texts}>
        <CustomText text={title} style={text.textMedium16Gray700} />
        {subtitle ? <CustomText text={subtitle} style={text.textReg14Gray600} /> : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
