/*
 * Lists the dependents on a flight ticket request and lets the employee add, edit or remove them.
 * The list belongs to the parent: each change builds a new array for `setDependantData`. One sheet
 * serves both adding and editing, and the dependent it holds tells the two apart. The ticket
 * policy in the offer decides whether more may be added and whether a note about an exception
 * appears.
 */
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { DependentRow } from './DependentRow';
import { DependentSheet } from './DependentSheet';
import { type FlightDependentRecord, getDependentLimits } from './dependents';
import { PolicyNote } from './PolicyNote';
import { useDependentSheet } from './useDependentSheet';

type Props = {
  offer: NewFlightTicketRequestData;
  dependantData: readonly FlightDependentRecord[];
  setDependantData: (dependents: FlightDependentRecord[]) => void;
};

/** The dependents who travel with the employee. */
export function DependentDataComponent({ offer, dependantData: listed, setDependantData }: Props) {
  const { t } = useTranslation();
  const sheet = useDependentSheet();
  // The limits follow from the current number of dependents, so they are worked out anew after
  // each change. An offer without a policy is treated as an empty one.
  const { mayAdd, exceeded } = getDependentLimits(listed.length, offer.flight_ticket_policy ?? {});
  // Compared by identity, so the sheet must be opened with the very object from the list. While
  // adding, nothing is left out. While editing, the old version is, and saving puts the new one at
  // the end: editing A in A, B, C gives B, C, A.
  const others = listed.filter((dependent) => dependent !== sheet.item);
  return (
    <FormSection
      title={
        listed.length > 0
          ? t('label.dependents_count', { count: listed.length })
          : t('label.dependants')
      }
    >
      {exceeded === undefined ? null : (
        <PolicyNote
          text={t('communication.more_than_3_dependents_is_a_policy_exception.', {
            count: exceeded,
          })}
        />
      )}
      {listed.length === 0 ? (
        <Typography appearance="tertiary">{t('empty_state.no_dependents')}</Typography>
      ) : null}
      {listed.map((dependent) => (
        <DependentRow
          key={`${dependent.id_number} ${dependent.first_name} ${dependent.last_name}`}
          dependent={dependent}
          offer={offer}
          onEdit={() => sheet.open(dependent)}
          onDelete={() => setDependantData(listed.filter((other) => other !== dependent))}
        />
      ))}
      <Button
        variant="secondary"
        iconLeading={IconEnum.Plus}
        text={t('action.add_dependent')}
        disabled={!mayAdd}
        onPress={() => sheet.open(undefined)}
      />
      <DependentSheet
        sheet={sheet}
        others={others}
        offer={offer}
        onSave={(saved) => setDependantData([...others, saved])}
      />
    </FormSection>
  );
}
