/*
 * Shows a text in the current theme's title style and gives it the heading role, by which screen
 * readers can announce it and jump to it.
 */
import { layoutPresets } from '@/design-system/layout/layoutPresets';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

/** The title of a section on first-generation screens. */
export function SectionTitle({ text }: { text: string }) {
  const { theme } = useAppContext();
  return (
    <CustomText
      text={text}
      role="heading"
      style={[TextStyles(theme).textSemiBold20GRAY900, layoutPresets.spaceVertical1]}
    />
  );
}
