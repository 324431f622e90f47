/*
 * Renders the second step of the ticket form: the route, the dates, the cabin class and the
 * primary contact. The fields write to `flight.*` in the form through `control`, while the round
 * trip switch uses a value and a setter from the caller. The chosen origin, destination and cabin
 * are watched so that a policy note can appear right below a choice that the offer marks as an
 * exception. These notes only inform; they don't block the choice.
 */
import { type Control, useWatch } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { PhoneNumberField } from '@/components/fields/PhoneNumberField/PhoneNumberField';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { drawings } from '@/design-system/images/drawings';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { FormSwitch } from '../../form/FormSwitch';
import { getAirports, getCabinClasses, isException } from './flightChoices';
import type { FlightTicketFormValues } from './flightForm';
import { PolicyNote } from './PolicyNote';

type Props = {
  /**
   * Must belong to the form whose values contain `flight`, since all field names here start with
   * it.
   */
  control: Control<FlightTicketFormValues>;
  offer: NewFlightTicketRequestData;
  /**
   * Whether the return date can be edited. The caller keeps it outside `flight`, so watching
   * `flight` doesn't report its changes.
   */
  isRoundTripOn: boolean;
  setIsRoundTripOn: (isOn: boolean) => void;
};

/** Airports, dates, cabin class and contact details. */
export function FlightDetailsScreen({ control, offer, isRoundTripOn, setIsRoundTripOn }: Props) {
  const { t } = useTranslation();
  // Watches the whole `flight` object, so a change to any of its fields renders this screen again,
  // including the email and the phone number. Only these three values are needed, for the policy
  // notes.
  const { from, to, cabin } = useWatch({ control, name: 'flight' });
  // One list serves both airport fields and both exception checks, so a chosen id is checked
  // against the same items that it was picked from.
  const airports = getAirports(offer);
  const classes = getCabinClasses(offer);
  // Without a policy both flags are undefined and the round trip note never shows. The note needs
  // the switch on and both flags set: with `only_one_way` true and `exception_allowed` false, it
  // stays hidden even for a round trip.
  const { only_one_way, exception_allowed } = offer.flight_ticket_policy ?? {};
  // Props common to the origin and destination fields, spread before the props that differ. `as
  // const` keeps `itemValue` typed as the literal 'id' instead of any string, so that the field
  // can check it against the items.
  const airport = {
    control,
    items: airports,
    itemValue: 'id',
    enableSearchFilter: true,
    iconLeft: drawings.mapMarker,
  } as const;
  return (
    <>
      <FormSection title={t('label.flight_details')}>
        <DropDownModalField
          {...airport}
          name="flight.from"
          label={t('label.from')}
          placeholder={t('placeholderselect_origin')}
        />
        {isException(airports, from) ? (
          <PolicyNote text={t('communication.this_origin_is_a_policy_exception.')} />
        ) : null}
        <DropDownModalField
          {...airport}
          name="flight.to"
          label={t('label.to')}
          placeholder={t('destination')}
        />
        {isException(airports, to) ? (
          <PolicyNote text={t('communication.this_destination_is_a_policy_exception.')} />
        ) : null}
        <FormSwitch
          title={t('be.flight_ticket_policy.round_trip')}
          checked={isRoundTripOn}
          onChange={setIsRoundTripOn}
        />
        {isRoundTripOn && only_one_way && exception_allowed ? (
          <PolicyNote text={t('communication.round_trips_is_a_policy_exception.')} />
        ) : null}
        <DateViewField
          control={control}
          name="flight.departure"
          label={t('label.depature_date')}
          placeHolder={t('placeholder.select_depature_date')}
        />
        <DateViewField
          control={control}
          name="flight.returning"
          label={t('label.return_date')}
          placeHolder={t('placeholder.select_return_date')}
          disabled={!isRoundTripOn}
        />
        <DropDownModalField
          control={control}
          name="flight.cabin"
          label={t('label.cabin_class')}
          placeholder={t('action.select_class')}
          items={classes}
          itemValue="id"
          iconLeft={drawings.type}
        />
        {isException(classes, cabin) ? (
          <PolicyNote text={t('communication.this_cabin_class_is_a_policy_exception')} />
        ) : null}
      </FormSection>
      <FormSection title={t('title.primary_contact')}>
        <Typography appearance="tertiary">
          {t(
            'description.provide_the_primary_contact_information_for_receiving_flight_ticket_details',
          )}
        </Typography>
        <InputField
          control={control}
          name="flight.email"
          label={t('label.email')}
          placeHolder={t('label.placeholder.email')}
          inputMode="email"
        />
        <PhoneNumberField
          control={control}
          phoneFieldName="flight.telephone"
          countryCodeFieldName="flight.phoneCode"
        />
      </FormSection>
    </>
  );
}
