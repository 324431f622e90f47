/*
 * Shows the error of a field as small text, with the alert role so that screen readers can
 * announce it.
 */
import { StyleSheet } from 'react-native';
import { ERROR_LINE_HEIGHT, getErrorLine } from '@/design-system/Field/errorLine';
import { Typography } from '@/design-system/Typography/Typography';

/** The error message below a field. */
export function FieldMessage({ error }: { error?: string }) {
  // An empty text counts as no error and takes up no space.
  if (!error) return null;
  return (
    <Typography role="alert" variant="bodySmall" appearance="stateDanger" style={styles.error}>
      {error}
    </Typography>
  );
}

const styles = StyleSheet.create({
  error: { ...getErrorLine(), lineHeight: ERROR_LINE_HEIGHT },
});
