/*
 * Offers one selected value, its change handler and a disabled flag to the radio buttons inside
 * it, through a context. The group keeps no state: a press in a button calls `onChange`, and the
 * selection moves once the caller passes a new `value`.
 */
import { createContext, use } from 'react';
import { View, type ViewProps } from 'react-native';
import { t } from '@/i18n/i18n';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useSpacingThemedStyles } from '../styles/useSpacingThemedStyles';

export type RadioGroupState = {
  value?: unknown;
  /**
   * With `never` as its parameter, a handler for values of whatever type can be stored here; the
   * button has to cast when it calls it.
   */
  onChange?: (value: never) => void;
  disabled?: boolean;
};

type Props<Value> = ViewProps & {
  value?: Value;
  onChange?: (value: Value) => void;
  disabled?: boolean;
  orientation?: 'horizontal' | 'vertical';
};

export const RadioGroupContext = createContext<RadioGroupState | null>(null);

/** The group around a radio button, or null. */
export const useRadioGroup = (): RadioGroupState | null => use(RadioGroupContext);

export function RadioGroup<Value>({
  value,
  onChange,
  disabled,
  orientation,
  accessibilityLabel,
  style,
  ...others
}: Props<Value>) {
  const { themedStyles } = useSpacingThemedStyles();
  return (
    <RadioGroupContext value={{ value, onChange, disabled }}>
      <View
        accessibilityRole="radiogroup"
        {...others}
        accessibilityLabel={accessibilityLabel || t('screen_reader.radio_group')}
        style={[themedStyles.gqp4, orientation === 'horizontal' && layoutSharedStyles.row, style]}
      />
    </RadioGroupContext>
  );
}
