/*
 * Renders the amount input with its currency and one line below it. That line is either the fault
 * or the available balance, never both, and a closed form without a fault shows neither. The typed
 * text is held by the parent and passed back unchanged through onChange.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { TextInputWithCurrency } from '@/components/fields/TextInputWithCurrency/TextInputWithCurrency';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The amount stays text, so unfinished input such as '12.' survives typing. The fault is a message
 * ready to show, not a translation key; its presence also puts the input in its error state.
 */
type Props = {
  value: string;
  onChange: (text: string) => void;
  fault?: string;
  /** Whether the employee can request wages at the moment. */
  isOpen: boolean;
  /** The highest possible amount, formatted with its currency. */
  allowed: string;
};

export function WageAmountField({ value, onChange, fault, isOpen, allowed }: Props) {
  const { t } = useTranslation();
  const { code, formatAmount } = useOrganizationCurrency();
  // Ties the visible label to the input for screen readers; useId keeps it distinct if the field
  // is rendered more than once.
  const labelId = useId();
  return (
    <View>
      <FieldLabel nativeID={labelId} label={t('label.request_amount')} />
      <TextInputWithCurrency
        aria-labelledby={labelId}
        iconLeading={IconEnum.MoneyBill}
        iconSize={5}
        currencyCode={code}
        placeholder={formatAmount(0)}
        error={Boolean(fault)}
        editable={isOpen}
        value={value}
        onChangeText={onChange}
        style={styles.input}
      />
      {fault ? (
        <Typography role="alert" variant="labelSmall" appearance="stateDanger">
          {fault}
        </Typography>
      ) : null}
      {!fault && isOpen ? (
        <View style={styles.allowed}>
          <Typography variant="bodySmall" appearance="secondary">
            {t('title.total_available_balance')}
          </Typography>
          <Typography variant="labelSmall">{allowed}</Typography>
        </View>
      ) : null}
    </View>
  );
}

/**
 * In React Native marginBottom wins over marginVertical, so the input has 0 above and 6 below.
 */
const styles = StyleSheet.create({
  input: { marginVertical: 0, marginBottom: 6 },
  allowed: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
