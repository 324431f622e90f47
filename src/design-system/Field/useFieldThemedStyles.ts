/*
 * Turns the design tokens into the styles shared by the components of a field. The layout mode
 * selects the spacing; the colours are the same in both modes. That is why the label and the
 * description can ask for the vertical styles in any field.
 */
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { getErrorLine } from './errorLine';
import type { FieldLayoutMode } from './resolveFieldLayoutMode';

function getFieldStyles({ dimensions, colors }: BaseTokens, mode: FieldLayoutMode) {
  const { vertical, horizontal, labelRequired, validation } = dimensions.comp.field;
  // `gap` separates the direct children of the field, `content.gap` the label from what belongs to
  // it. The error row also needs `gap` to cancel it: with a gap of 8, its margins are -8 and -20,
  // so a 20-point message adds 8 - 8 + 20 - 20 = 0.
  const { gap, content } = mode === 'vertical' ? vertical.default : horizontal.toggleGroup;
  const { field } = colors.comp;
  return StyleSheet.create({
    field: { gap },
    contentVertical: { flexDirection: 'column', gap: content.gap },
    toggleRow: { flexDirection: 'row', gap: content.gap },
    labelColumn: { flex: 1, minWidth: 0, flexDirection: 'column', gap: content.gap },
    validationRow: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: validation.gap,
      ...getErrorLine(gap),
    },
    validationMessages: { flex: 1, minWidth: 0, gap: validation.gap },
    labelRow: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      maxWidth: '100%',
      gap: labelRequired.spacingLeading,
    },
    labelText: { color: field.label.text, flexShrink: 1 },
    requiredText: { color: field.labelRequired.text },
    descriptionText: { color: field.description.text },
    validationTextError: { color: field.validation.text.error },
    validationTextWarning: { color: field.validation.text.warning },
    validationTextInfo: { color: field.validation.text.info },
    validationTextSuccess: { color: field.validation.text.success },
  });
}

export const useFieldThemedStyles = (mode: FieldLayoutMode) =>
  useBaseThemedStyles(`DS-Field-${mode}`, (tokens) => getFieldStyles(tokens, mode));
