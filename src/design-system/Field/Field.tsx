/*
 * Lays out one control together with its label, description and validation messages. The type of
 * the child element picks the layout: text controls stand below the label, while toggles share a
 * row with it. The label's ID and text reach the control through `FieldLabelContext`, so the
 * control can name itself without extra props. Without a label, or with children that aren't a
 * single element, everything except the container and the children is left out, including
 * description and errors.
 */
import { isValidElement, type ReactNode, useId } from 'react';
import { Pressable, View, type ViewProps } from 'react-native';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { getLongError } from './errorLine';
import { FieldDescription } from './FieldDescription';
import { FieldError, type FieldErrors } from './FieldError';
import { FieldLabel } from './FieldLabel';
import { FieldLabelContext } from './FieldLabelContext';
import { isSwitchControl, resolveFieldLayoutMode } from './resolveFieldLayoutMode';
import { useFieldThemedStyles } from './useFieldThemedStyles';
import type { ValidationAppearance } from './validationAppearance';

export type FieldProps = ViewProps & {
  /** Without a label, `Field` only renders its children in a container. */
  label?: ReactNode;
  description?: ReactNode;
  errors?: FieldErrors;
  /** Number of lines that are free for errors below the field. */
  errorLines?: number;
  required?: boolean;
  onLabelPress?: () => void;
  validationAppearance?: ValidationAppearance;
  showValidationIcon?: boolean;
};

type PressableTextProps = { onPress?: () => void; children: ReactNode };

/**
 * Makes the label a larger touch target for the control. Keyboards and screen readers skip it and
 * use the control itself.
 */
function PressableText({ onPress, children }: PressableTextProps) {
  // Without a handler the text stays outside any `Pressable`, so it isn't hidden from screen
  // readers.
  if (!onPress) return children;
  return (
    <Pressable
      accessible={false}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      tabIndex={-1}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
}

/** A control with its label, description and validation messages. */
export function Field({
  label,
  description,
  errors,
  errorLines = 1,
  required = false,
  onLabelPress,
  validationAppearance,
  showValidationIcon,
  style,
  children,
  ...others
}: FieldProps) {
  const labelId = useId();
  // An empty string still counts as a label here; only `undefined` and `null` mean that there is
  // none.
  const hasLabel = label !== undefined && label !== null;
  const isLaidOut = hasLabel && isValidElement(children);
  // The mode is needed before the early return below, because the hook that takes it must run on
  // every render.
  const mode = isLaidOut ? resolveFieldLayoutMode(children) : 'vertical';
  const { themedStyles } = useFieldThemedStyles(mode);
  const frame = [layoutSharedStyles.flexGrow0, themedStyles.field, style];

  if (!isLaidOut) {
    if (hasLabel) {
      console.error(
        'Field: expected a single control element as children when using the `label` prop.',
      );
    }
    return (
      <View {...others} style={frame}>
        {children}
      </View>
    );
  }

  const labelElement = (
    <PressableText onPress={onLabelPress}>
      <FieldLabel nativeID={labelId} required={required}>
        {label}
      </FieldLabel>
    </PressableText>
  );
  const help = description ? <FieldDescription>{description}</FieldDescription> : null;
  // A label made of elements has no plain text to pass on, so the control then gets only the ID.
  const text = typeof label === 'string' ? label : undefined;
  const control = <FieldLabelContext value={{ id: labelId, text }}>{children}</FieldLabelContext>;
  // A switch comes after its label, at the far end of the row. A checkbox or radio comes before
  // it, aligned with the top of the text.
  const isSwitch = isSwitchControl(children);

  const toggle = <View style={layoutSharedStyles.flexShrink0}>{control}</View>;
  const labelColumn = (
    <View style={themedStyles.labelColumn}>
      {labelElement}
      {help ? <PressableText onPress={onLabelPress}>{help}</PressableText> : null}
    </View>
  );

  // With `errorLines` of 3, the message gets a minimum height of 60 and a bottom margin of -60,
  // which replaces the -20 from `validationRow`. With 1, `false` is passed and the -20 stays.
  return (
    <View {...others} style={frame}>
      {mode === 'vertical' ? (
        <>
          <View style={themedStyles.contentVertical}>
            {labelElement}
            {control}
          </View>
          {help}
        </>
      ) : (
        <View
          style={[
            themedStyles.toggleRow,
            isSwitch
              ? [layoutSharedStyles.alignCenter, layoutSharedStyles.spaceBetween]
              : layoutSharedStyles.alignStart,
          ]}
        >
          {isSwitch ? labelColumn : toggle}
          {isSwitch ? toggle : labelColumn}
        </View>
      )}
      <FieldError
        errors={errors}
        appearance={validationAppearance}
        showIcon={showValidationIcon}
        style={errorLines > 1 && getLongError(errorLines)}
      />
    </View>
  );
}
