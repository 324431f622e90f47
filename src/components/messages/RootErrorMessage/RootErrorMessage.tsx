import { type Control, type FieldValues, useFormState } from 'react-hook-form';
import { Typography, type TypographyProps } from '@/design-system/Typography/Typography';

type Props<Values extends FieldValues> = TypographyProps & {
  control: Control<Values>;
  /** Renders an empty line while there is no error, so that nothing moves when one appears. */
  renderIfEmpty?: boolean;
};

/** The error that concerns a form as a whole (`errors.root`). */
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
