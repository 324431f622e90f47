import { StyleSheet } from 'react-native';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { Field } from '@/design-system/Field/Field';
import { readAmount } from '@/utils/digits';
import { getCurrencyMark } from '../getCurrencyMark';
import { IconInput } from '../IconInput';

type Props = { label: string; value: string; onChange: (amount: string) => void };

/** A minimum or maximum amount in the company's currency. */
export function AmountField({ label, value, onChange }: Props) {
  const { code, formatAmount } = useOrganizationCurrency();
  return (
    <Field label={label} style={styles.field}>
      <IconInput
        {...getCurrencyMark(code)}
        value={value}
        inputMode="decimal"
        placeholder={formatAmount(0)}
        onChangeText={(text) =>
          // "1," may become "1,000" or "1,5", so commas are replaced only when the filters are
          // applied.
          onChange(readAmount(text).replace(/[^\d.,]/g, ''))
        }
      />
    </Field>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 12 } });
