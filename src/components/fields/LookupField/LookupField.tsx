/*
 * Joins a form's field to a list that `useLookupOptions` loads by name. The hook returns the items
 * along with the content that replaces them while loading or after a failure, and both go to
 * `DropDownModalField` beside the form's props.
 */
import type { FieldValues } from 'react-hook-form';
import type { QueryParams } from '@/core/http/encodeQuery';
import type { Lookups } from '@/data/profile/useLookup';
import { DropDownModalField } from '../DropDownModal/DropDownModalField';
import type { FormFieldProps } from '../useFormField';
import { useLookupOptions } from './useLookupOptions';

type Props<Values extends FieldValues, Name extends keyof Lookups> = FormFieldProps<Values> & {
  lookup: Name;
  /** Filters of the list. */
  params?: QueryParams;
  enabled?: boolean;
  itemValue: keyof Lookups[Name] & string;
  itemLabel: keyof Lookups[Name] & string;
  label: string;
  disabled?: boolean;
  startItem?: Lookups[Name];
  onChange?: (item: Lookups[Name]) => void;
  placeholder?: string;
};

/** A field of a form for an entry from one of the service's lists. */
export function LookupField<Values extends FieldValues, Name extends keyof Lookups>({
  lookup,
  params,
  enabled,
  placeholder,
  label,
  startItem,
  ...field
}: Props<Values, Name>) {
  // `items` is undefined until the list has loaded, which counts as 0 entries below. The search
  // filter needs more than 12: a list of 12 has none, one of 13 does.
  const options = useLookupOptions(lookup, params, { enabled });
  return (
    <DropDownModalField
      {...field}
      {...options}
      startItems={startItem && [startItem]}
      label={label}
      placeholder={placeholder ?? label}
      enableSearchFilter={(options.items?.length ?? 0) > 12}
    />
  );
}
