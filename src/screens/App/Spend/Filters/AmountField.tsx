import { StyleSheet } from 'react-native';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { readAmount } from '@/utils/digits';

type Props = { label: string; value: string; onChange: (amount: string) => void };

/** A bound in the company's currency. */
export function AmountField({ label, value, onChange }: Props) {
  const { code, formatAmount } = useOrganizationCurrency();
  return (
    <Field label={`${label} (${code})`} style={styles.field}>
      <Input
        value={value}
        inputMode="decimal"
        placeholder={formatAmount(0)}
        onChangeText={(text) =>
          onChange(
            readAmount(text)
              .replace(/,/g, '.')
              .replace(/[^\d.]/g, ''),
          )
        }
      />
    </Field>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 12 } });
