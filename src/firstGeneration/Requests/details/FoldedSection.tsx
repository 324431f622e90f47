/*
 * Wraps content in a DetailsSection whose header opens and closes it. One boolean, local to the
 * component, drives the content, the direction of the chevron and the expanded state that is
 * announced to screen readers.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { DetailsSection } from './DetailsSection';

type Props = { title: string; subtitle?: string; children: ReactNode };

/** A section that is closed at first, for details that few people need. */
export function FoldedSection({ title, subtitle, children }: Props) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Closed content is not rendered at all, rather than hidden. The children mount on opening and
  // unmount on closing, so state kept inside them is lost when the section closes, and effects in
  // them run again at the next opening.
  const [isOpen, setIsOpen] = useState(false);
  // The title goes into the Pressable and not to DetailsSection, so that the whole header, chevron
  // included, reacts to a press.
  return (
    <DetailsSection>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <CustomText text={title} style={text.textBold16Black} />
          {subtitle ? <CustomText text={subtitle} style={text.textRegular14Gray500} /> : null}
        </View>
        <IconCreator
          Icon={drawings.chevronDown}
          size={20}
          color={theme.GRAY600}
          style={isOpen && styles.turned}
        />
      </Pressable>
      {isOpen ? (
        <>
          <View style={globalStyles.borderView} />
          {children}
        </>
      ) : null}
    </DetailsSection>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  pressed: { opacity: 0.8 },
  turned: { transform: [{ rotate: '180deg' }] },
});
