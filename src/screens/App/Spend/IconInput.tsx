/*
 * Draws the border, background and focus shadow on an outer `View` and puts a borderless `Input`
 * inside it, so that the icon, the text and the trailing element look like parts of one field. The
 * field's focus is therefore tracked here and turned into the box's styles.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { Input, type InputProps } from '@/design-system/Input/Input';
import { useInputThemedStyles } from '@/design-system/Input/useInputThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * The omitted props are the ones this component decides itself; other input props pass through.
 */
type Props = Omit<InputProps, 'variant' | 'appearance' | 'size' | 'style'> & {
  /** A member of `IconEnum`. */
  iconLeading?: string;
  leadingText?: string;
  /** At the end of the field. */
  trailing?: ReactNode;
  hasError?: boolean;
};

/** A text field with an icon or text before it and an element after it, all in one border. */
export function IconInput({
  iconLeading,
  leadingText,
  trailing,
  hasError = false,
  multiline = false,
  onFocus,
  onBlur,
  ...input
}: Props) {
  const { themedStyles } = useInputThemedStyles();
  // Needed because the inner input has no border of its own on which to show the focus.
  const [isFocused, setIsFocused] = useState(false);
  // `look` and `state` form the style names: a focused field with an error uses
  // `bg-outlinedDanger-focused` and `border-outlinedDanger-focused`.
  const look = hasError ? 'outlinedDanger' : 'outlined';
  const state = isFocused ? 'focused' : 'default';
  return (
    <View
      style={[
        themedStyles['box-m-outlined'],
        themedStyles[`bg-${look}-${state}`],
        themedStyles[`border-${look}-${state}`],
        isFocused && themedStyles['shadow-default'],
        styles.box,
      ]}
    >
      {iconLeading ? <Icon icon={iconLeading} size={5} appearance="tertiary" /> : null}
      {leadingText ? <Typography appearance="tertiary">{leadingText}</Typography> : null}
      <Input
        variant="borderless"
        allowClear={!trailing}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        {...(multiline && { multiline, scrollEnabled: false })}
        {...(hasError && { 'aria-invalid': true })}
        onFocus={(event) => {
          // The box is updated first, then the caller's handler runs, so passing `onFocus` or
          // `onBlur` doesn't disable the highlight.
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, multiline && styles.tall]}
      />
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingVertical: 0 },
  input: { flex: 1, paddingHorizontal: 0, backgroundColor: 'transparent' },
  tall: { minHeight: 96, paddingVertical: 8, alignItems: 'flex-start' },
});
