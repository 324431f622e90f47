import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '@/core/config/BuildConfig';
import { Field } from '@/design-system/Field/Field';
import { Input, type InputProps } from '@/design-system/Input/Input';
import { getShadowFromTokens } from '@/design-system/styles/getShadowFromTokens';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { LeftToRight } from '@/platform/direction/LeftToRight';

type Props = Omit<InputProps, 'onChangeText'> & {
  label?: string;
  error?: string;
  /** Receives the text without blanks around it. */
  onChange: (text: string) => void;
};

const useFieldStyles = () =>
  useBaseThemedStyles('CompanySpaceField', ({ colors, dimensions, shadows }) => {
    const { outlined, outlinedDanger } = colors.comp.input;
    const sizes = dimensions.comp.input.m;
    return StyleSheet.create({
      box: {
        flexDirection: 'row',
        alignItems: 'center',
        paddingEnd: sizes.spacingH,
        borderRadius: sizes.borderRadiusOutlined,
        borderWidth: sizes.borderWidthOutlined,
        borderColor: outlined.border.default,
        backgroundColor: outlined.bg.default,
      },
      focused: {
        borderColor: outlined.border.focused,
        ...getShadowFromTokens(shadows.comp.input.outlined.default.focused),
      },
      danger: { borderColor: outlinedDanger.border.default },
      input: { flex: 1 },
      // biome-ignore lint/plugin: an address reads from left to right in both languages
      text: { textAlign: 'left', writingDirection: 'ltr' },
      domain: { flexShrink: 0, writingDirection: 'ltr' },
    });
  });

/** The first part of a company's address, in front of the domain that all of them share. */
export function CompanySpaceField({ label, error, onChange, onFocus, onBlur, ...others }: Props) {
  const { themedStyles } = useFieldStyles();
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Field label={label} errors={error}>
      <LeftToRight
        style={[
          themedStyles.box,
          isFocused && themedStyles.focused,
          Boolean(error) && themedStyles.danger,
        ]}
      >
        <Input
          autoCapitalize="none"
          autoCorrect={false}
          {...others}
          variant="borderless"
          allowClear={false}
          onChangeText={(text) => onChange(text.trim())}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={themedStyles.input}
          inputStyle={themedStyles.text}
        />
        <Typography appearance="tertiary" numberOfLines={1} style={themedStyles.domain}>
          {`.${BuildConfig.WEB_DOMAIN}`}
        </Typography>
      </LeftToRight>
    </Field>
  );
}
