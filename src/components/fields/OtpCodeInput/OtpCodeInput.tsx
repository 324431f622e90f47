import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { w } from '@/design-system/layout/screenShare';
import { appColors } from '@/design-system/palette/appColors';
import { SEMIBOLD } from '@/design-system/text/fontFamilies';
import { LeftToRight } from '@/platform/direction/LeftToRight';
import { toWesternDigits } from '@/utils/digits';
import { changeBoxes } from './changeBoxes';

export type OtpCodeHandle = {
  /** Empties the boxes and focuses the first one. */
  clear: () => void;
  focus: () => void;
  getValue: () => string;
};

export type OtpCodeInputProps = {
  ref?: Ref<OtpCodeHandle>;
  length?: number;
  onChangeText?: (code: string) => void;
  /** Called when every box has a digit. */
  onComplete?: (code: string) => void;
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
  accessibilityLabel?: string;
  /** Style of each box. */
  inputStyle?: StyleProp<TextStyle>;
};

const SIDE = w(13);

const isDigit = (key: string) => /^\d$/.test(toWesternDigits(key));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  box: {
    width: SIDE,
    height: SIDE,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: appColors.GRAY300,
    color: appColors.GRAY900,
    fontFamily: SEMIBOLD,
    fontSize: 20,
    textAlign: 'center',
    textAlignVertical: 'center',
    paddingVertical: 0,
    outlineWidth: 0,
  },
  focused: { borderColor: appColors.GRAY900 },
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
  inputStyle,
}: OtpCodeInputProps) {
  const [boxes, setBoxes] = useState<string[]>(() => Array(length).fill(''));
  const [focused, setFocused] = useState<number>();
  const inputs = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);
  /**
   * True until the first input after a box was focused: a digit typed then replaces the old one.
   */
  const isFresh = useRef(false);

  function show(next: string[]) {
    setBoxes(next);
    onChangeText?.(next.join(''));
  }

  function change(index: number, typed: string) {
    const next = changeBoxes(boxes, index, typed);
    show(next.boxes);
    if (next.boxes.every(Boolean)) onComplete?.(next.boxes.join(''));
    isFresh.current = false;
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
    <LeftToRight style={styles.row}>
      {boxes.map((box, index) => (
        <TextInput
          key={index}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          value={box}
          accessibilityLabel={accessibilityLabel && `${accessibilityLabel} ${index + 1}`}
          autoFocus={autoFocus && index === 0}
          autoComplete="one-time-code"
          keyboardType="number-pad"
          selectTextOnFocus
          submitBehavior="submit"
          allowFontScaling={false}
          onChangeText={(typed) => {
            // Phones also call this for a key that `onKeyPress` has already handled.
            if (typed !== box) change(index, typed);
          }}
          onKeyPress={(event) => {
            const { key } = event.nativeEvent;
            if (key === 'Backspace' && !box) inputs.current[index - 1]?.focus();
            // Typing the same digit again is no change for `onChangeText`, so the focus wouldn't
            // move on. Besides, browsers select the old digit too late for fast typing.
            if (box && (key === box || (isFresh.current && isDigit(key)))) {
              event.preventDefault();
              change(index, key);
            }
          }}
          onSubmitEditing={onSubmitEditing}
          onFocus={() => {
            isFresh.current = true;
            setFocused(index);
          }}
          onBlur={() => setFocused(undefined)}
          style={[styles.box, inputStyle, focused === index && styles.focused]}
        />
      ))}
    </LeftToRight>
  );
}
