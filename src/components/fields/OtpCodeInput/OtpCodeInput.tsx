import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { LeftToRight } from '@/platform/direction/LeftToRight';
import { changeBoxes } from './changeBoxes';

export type OtpCodeHandle = {
  /** Empties the boxes and begins again at the first. */
  clear: () => void;
  focus: () => void;
  getValue: () => string;
};

type Props = {
  ref?: Ref<OtpCodeHandle>;
  length?: number;
  onChangeText?: (code: string) => void;
  /** Every box is filled. */
  onComplete?: (code: string) => void;
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
  accessibilityLabel?: string;
};

const useOtpCodeStyles = () =>
  useBaseThemedStyles('OtpCodeInput', ({ colors, dimensions }) => {
    const { height, borderRadiusOutlined, borderWidthOutlined } = dimensions.comp.input.m;
    const { border } = colors.comp.input.outlined;
    return StyleSheet.create({
      row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
      box: {
        width: height,
        height,
        borderRadius: borderRadiusOutlined,
        borderWidth: borderWidthOutlined,
        borderColor: border.default,
        color: colors.sys.text.primary,
        textAlign: 'center',
        textAlignVertical: 'center',
        paddingVertical: 0,
        outlineWidth: 0,
      },
      focused: { borderColor: border.focused },
    });
  });

/** A code from a message, one box for each digit. */
export function OtpCodeInput({
  ref,
  length = 6,
  onChangeText,
  onComplete,
  onSubmitEditing,
  autoFocus = false,
  accessibilityLabel,
}: Props) {
  const { themedStyles } = useOtpCodeStyles();
  const typography = useTypographyVariantStyles().themedStyles;
  const [boxes, setBoxes] = useState<string[]>(() => Array(length).fill(''));
  const [focused, setFocused] = useState<number>();
  const inputs = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);

  function show(next: string[]) {
    setBoxes(next);
    onChangeText?.(next.join(''));
  }

  function change(index: number, typed: string) {
    const next = changeBoxes(boxes, index, typed);
    show(next.boxes);
    if (next.boxes.every(Boolean)) onComplete?.(next.boxes.join(''));
    inputs.current[next.focused]?.focus();
  }

  const focus = () => inputs.current[0]?.focus();

  useImperativeHandle(ref, () => ({
    clear: () => {
      show(Array(length).fill(''));
      focus();
    },
    focus,
    getValue: () => boxes.join(''),
  }));

  return (
    <LeftToRight style={themedStyles.row}>
      {boxes.map((box, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place.
          key={index}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          value={box}
          accessibilityLabel={accessibilityLabel && `${accessibilityLabel} ${index + 1}`}
          autoFocus={autoFocus && index === 0}
          autoComplete="one-time-code"
          keyboardType="number-pad"
          maxLength={length}
          selectTextOnFocus
          submitBehavior="submit"
          allowFontScaling={false}
          onChangeText={(typed) => change(index, typed)}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !box) inputs.current[index - 1]?.focus();
          }}
          onSubmitEditing={onSubmitEditing}
          onFocus={() => setFocused(index)}
          onBlur={() => setFocused(undefined)}
          style={[
            typography.titleMedium,
            themedStyles.box,
            focused === index && themedStyles.focused,
          ]}
        />
      ))}
    </LeftToRight>
  );
}
