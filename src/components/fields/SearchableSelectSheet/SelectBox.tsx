/*
 * Draws the closed state of a select field: the chosen title or a placeholder, in the frame of an
 * outlined text input. It holds no state: the parent passes the text and whether the sheet is
 * open, and gets presses back through two callbacks. The presence of `text` decides what stands at
 * the end, a button that clears the choice or a chevron.
 */
import type { ComponentRef, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useInputThemedStyles } from '@/design-system/Input/useInputThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { t } from '@/i18n/i18n';

type Props = {
  /**
   * Goes to the pressable part inside the frame, not to the frame itself, so focusing the field
   * reaches what opens the sheet.
   */
  ref?: Ref<ComponentRef<typeof View>>;
  /** Title of the chosen item. */
  text?: string;
  placeholder: string;
  /** Label for screen readers. */
  label?: string;
  isOpen: boolean;
  hasError: boolean;
  onPress: () => void;
  /**
   * Can be called only while there is a text. Its button is a sibling of the pressable part, not a
   * child, so clearing doesn't open the sheet as well.
   */
  onClear: () => void;
};

/** Looks like a text field and opens a sheet. */
export function SelectBox({
  ref,
  text,
  placeholder,
  label,
  isOpen,
  hasError,
  onPress,
  onClear,
}: Props) {
  const { themedStyles } = useInputThemedStyles();
  // Part of the style names below, so the themed styles must have a `bg-` and a `border-` entry
  // for both looks.
  const look = hasError ? 'outlinedDanger' : 'outlined';
  return (
    <View
      style={[
        themedStyles['box-m-outlined'],
        themedStyles[`bg-${look}-default`],
        themedStyles[`border-${look}-default`],
        styles.box,
      ]}
    >
      <Pressable
        ref={ref}
        role="combobox"
        aria-expanded={isOpen}
        aria-label={[label, text ?? placeholder].filter(Boolean).join(', ')}
        onPress={onPress}
        style={styles.face}
      >
        <Typography
          numberOfLines={1}
          appearance={text ? 'primary' : 'tertiary'}
          style={styles.text}
        >
          {text ?? placeholder}
        </Typography>
        {text ? null : (
          <View style={isOpen && styles.turned}>
            <Icon icon={IconEnum.ChevronDown} size={4} appearance="secondary" />
          </View>
        )}
      </Pressable>
      {text ? (
        <Button
          variant="tertiary"
          size="s"
          iconLeading={IconEnum.Xmark}
          accessibilityLabel={t('screen_reader.clear')}
          onPress={onClear}
          style={styles.clear}
        />
      ) : null}
    </View>
  );
}

/**
 * `box` comes last in the style list, so its zero padding replaces any vertical padding of the
 * theme, and the 40 of `face` sets the height. The whole height can thus be pressed.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 0 },
  face: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  text: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  clear: { marginEnd: -8 },
});
