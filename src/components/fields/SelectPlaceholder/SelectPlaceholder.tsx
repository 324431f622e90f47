/*
 * Draws a label and a pressable box with a value or placeholder, between optional icons and a
 * picture. It neither stores nor picks anything: the parent passes the value as text and opens its
 * picker in `onPress`. An enabled box without a value is also reported to `useEmptyMark`, together
 * with the view that encloses label and box.
 */
import { type ComponentRef, type ReactElement, type Ref, useRef } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { normalize } from '@/design-system/text/normalize';
import { FieldLabel } from '../FieldLabel/FieldLabel';
import { useEmptyMark } from '../FormScroll/useEmptyMark';

export type SelectPlaceholderProps = {
  label?: string;
  /**
   * An empty string counts as no value: the placeholder shows, in its own style, and is read to
   * screen readers after the label.
   */
  value?: string;
  placeholder?: string;
  /** Drawings, as `IconCreator` takes them. */
  IconLeft?: string;
  IconRight?: string;
  /** Picture of the chosen person. */
  picture?: ReactElement;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  placeHolderStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the box. */
  inputStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Only colors the border; the message has to be shown by the parent.
   */
  error?: boolean;
  isRequired?: boolean;
  /**
   * Points to the pressable box, unlike `place`, which holds the outer view with the label.
   */
  ref?: Ref<ComponentRef<typeof View>>;
};

/** The box of all fields whose value is picked; looks like a text input. */
export function SelectPlaceholder({
  label,
  value,
  placeholder,
  IconLeft,
  IconRight,
  picture,
  labelStyle,
  valueStyle,
  placeHolderStyle,
  containerStyle,
  inputStyle,
  onPress,
  disabled = false,
  error = false,
  isRequired = false,
  ref,
}: SelectPlaceholderProps) {
  const { theme } = useAppContext();
  const place = useRef<ComponentRef<typeof View>>(null);
  // A disabled field isn't reported as empty, since the user couldn't fill it. The mark goes away
  // as soon as there is a value.
  useEmptyMark(place, !value && !disabled);
  // In the box's style list later entries win, so `inputStyle` can replace the border of an error
  // or the background of a disabled box. Error and disabled touch different properties and can
  // show together.
  return (
    <View ref={place} style={containerStyle}>
      <FieldLabel label={label} isRequired={isRequired} style={labelStyle} />
      <Pressable
        ref={ref}
        role="button"
        aria-label={[label, value || placeholder].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [
          styles.box,
          error && styles.error,
          disabled && styles.disabled,
          pressed && styles.pressed,
          inputStyle,
        ]}
      >
        {IconLeft ? <IconCreator Icon={IconLeft} size={20} color={theme.GRAY500} /> : null}
        {picture}
        <Typography
          numberOfLines={1}
          appearance={value ? 'primary' : 'tertiary'}
          style={[styles.text, value ? valueStyle : placeHolderStyle]}
        >
          {value || placeholder}
        </Typography>
        {IconRight ? <IconCreator Icon={IconRight} size={18} color={theme.PRIMARY500} /> : null}
      </Pressable>
    </View>
  );
}

/**
 * The text takes all the free width, which keeps `IconRight` at the end and cuts a long value to
 * one line instead of widening the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: normalize(45),
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.GRAY,
    backgroundColor: appColors.WHITE,
  },
  error: { borderColor: appColors.Error500 },
  disabled: { backgroundColor: appColors.GRAY100, opacity: 0.6 },
  pressed: { opacity: 0.8 },
  text: { flex: 1 },
});
