/*
 * Renders the employee's ticket balance as a titled row of captioned figures inside the request
 * form. The figures come straight from the offer's balance; nothing is calculated here.
 */
import { StyleSheet, View } from 'react-native';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';

/**
 * `NonNullable` leaves the case of a missing balance to the caller, so the fields below can be
 * read without a check.
 */
type Props = { balance: NonNullable<NewFlightTicketRequestData['ticket_balance']> };

/** How many tickets the employee gets in a year, and how many are left. */
export function TicketBalanceInfo({ balance }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // Each caption also serves as the React key of its figure, so the captions must differ in every
  // language. A null or undefined count is shown as 0.
  const figures = [
    [t('label.original_balance'), balance.original],
    [t('label.remaining'), balance.remaining],
    [t('label.pending'), balance.pending],
  ] as const;
  return (
    <FormSection title={t('label.tickets_balance_details')}>
      <View style={[styles.box, { backgroundColor: theme.BACKGROUND }]}>
        {figures.map(([caption, count]) => (
          <View key={caption} style={styles.figure}>
            <Typography variant="bodySmall" appearance="tertiary">
              {caption}
            </Typography>
            <Typography variant="labelMedium">{`${count ?? 0} ${t('label.tickets')}`}</Typography>
          </View>
        ))}
      </View>
    </FormSection>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8 },
  figure: { flex: 1, gap: 4 },
});
