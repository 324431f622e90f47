import { type Control, type FieldValues, useFormState } from 'react-hook-form';
import { Typography, type TypographyProps } from '@/design-system/Typography/Typography';

type Props<Values extends FieldValues> = TypographyProps & {
  control: Control<Values>;
  /** Keeps the line's room while nothing is wrong. */
  renderIfEmpty?: boolean;
};

/** What is wrong with a form as a whole. */
export function RootErrorMessage<Values extends FieldValues>({
  control,
  renderIfEmpty = false,
  ...others
}: Props<Values>) {
  const { errors } = useFormState({ control });
  const message = errors.root?.message;
  if (!message && !renderIfEmpty) return null;
  return (
    <Typography role="alert" variant="labelMedium" appearance="stateDanger" {...others}>
      {message}
    </Typography>
  );
}
