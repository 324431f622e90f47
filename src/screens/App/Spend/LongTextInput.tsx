import { type ComponentRef, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { Input, type InputProps } from '@/design-system/Input/Input';

type Props = Omit<InputProps, 'ref' | 'autoFocus'> & {
  /**
   * Takes the focus once its sheet has opened. During the animation, a browser would scroll to the
   * field.
   */
  isFirst?: boolean;
};

const SLIDE_MS = 500;

/** Grows with its text. */
export function LongTextInput({ isFirst = false, ...others }: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    if (!isFirst) return undefined;
    const timer = setTimeout(() => input.current?.focus(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isFirst]);
  return (
    <Input
      multiline
      scrollEnabled={false}
      {...others}
      ref={input}
      style={{ minHeight: 96 }}
      inputStyle={{ paddingTop: 8 }}
    />
  );
}
