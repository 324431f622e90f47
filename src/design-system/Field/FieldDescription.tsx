/*
 * Renders the help text of a field in the description colour; `appearance={null}` leaves the
 * colour to the themed style.
 */
import type { ReactNode } from 'react';
import { Typography } from '../Typography/Typography';
import { useFieldThemedStyles } from './useFieldThemedStyles';

export function FieldDescription({ children }: { children?: ReactNode }) {
  const { themedStyles } = useFieldThemedStyles('vertical');
  return (
    <Typography variant="bodyMedium" appearance={null} style={themedStyles.descriptionText}>
      {children}
    </Typography>
  );
}
