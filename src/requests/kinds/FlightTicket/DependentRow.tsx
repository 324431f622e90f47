/*
 * Draws one dependent as a card. Tapping the texts opens the editing, and a separate button
 * deletes. Labels and age are derived from the record on each render, and the share of the ticket
 * that is covered follows from the age and the policy in the offer.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { DeleteButton } from '@/components/fields/Attachments/DeleteButton';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { GENDER_OPTIONS } from '@/utils/personOptions';
import { type FlightDependentRecord, getAgeInYears, getCoverage } from './dependents';

type Props = {
  dependent: FlightDependentRecord;
  offer: NewFlightTicketRequestData;
  onEdit: () => void;
  onDelete: () => void;
};

/** A listed dependent, and how much of the ticket the company pays. */
export function DependentRow({ dependent, offer, onEdit, onDelete }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { first_name, last_name, relationship, gender, date_of_birth, id_number } = dependent;
  const name = `${first_name} ${last_name}`;
  // The record holds a code; the offer may bring its translation. Without one, the code itself is
  // shown.
  const relation = offer.dependents_data?.relationships_i18n?.[relationship] ?? relationship;
  // An unknown value is likewise shown as it is stored.
  const sex = GENDER_OPTIONS.find(({ id }) => id === gender)?.label ?? gender;
  const age = getAgeInYears(date_of_birth);
  // The check is against undefined, not for a falsy value, so a baby of age 0 still gets an age.
  // Without a known age, the dash goes too.
  const years = age === undefined ? '' : ` - ${t('label.age_in_years', { count: age })}`;
  // The age may be undefined here, so `getCoverage` has to cope with that.
  const percentage = getCoverage(age, offer.flight_ticket_policy ?? {});
  // The delete button is beside the pressable area, not inside it, so deleting doesn't also open
  // the editing. Both get the name for their labels, which keeps the rows apart for screen
  // readers.
  return (
    <View style={[styles.card, { borderColor: theme.BORDER }]}>
      <Pressable
        role="button"
        aria-label={`${t('label.edit')} ${name}`}
        onPress={onEdit}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        <Typography variant="labelLarge">{name}</Typography>
        <Typography appearance="secondary">{`${relation} (${sex})${years}`}</Typography>
        <Typography appearance="secondary">{id_number}</Typography>
        <Typography variant="bodySmall" appearance="tertiary">
          {t('communication.covering_percent_of_the_ticket', { percentage })}
        </Typography>
      </Pressable>
      <DeleteButton name={name} size={20} color={theme.GRAY700} onPress={onDelete} />
    </View>
  );
}

/**
 * `flex: 1` gives the texts all the width that the delete button leaves, so most of the card can
 * be tapped.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, borderWidth: 1, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  pressed: { opacity: 0.6 },
});
