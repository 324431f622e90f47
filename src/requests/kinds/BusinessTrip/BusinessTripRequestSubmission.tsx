/*
 * Renders the form for a business trip, with its destination, days, services, ticket and, where it
 * applies, visa. The values are kept by useRequestForm, and the fields write their changes back
 * through `set`. The form's employee decides which cities can be chosen and whether the visa
 * section appears. On submit, the city found in the loaded list is handed over in addition to the
 * values.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { useAnswer } from '@/core/store/useAnswer';
import { getBusinessTripCities } from '@/data/requests/businessTrip/businessTripRequestActions';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { Trip_AdditionalServices } from '@/utils/personOptions';
import { ChoicesField } from '../../form/ChoicesField';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { FormSwitch } from '../../form/FormSwitch';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { TicketFields } from '../../form/TicketFields';
import { useNeedsVisa } from '../../form/useNeedsVisa';
import { useRequestForm } from '../../form/useRequestForm';
import { VisaFields } from '../../form/VisaFields';
import { tripForm } from './tripForm';

export default function BusinessTripRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(tripForm, { params });
  const { values: trip, set, employeeId } = form;
  // Asked for the form's employee, so the cities on offer are those for the person who travels.
  const answer = useAnswer(getBusinessTripCities, { employee_id: employeeId });
  // Without an answer the list is empty, and so `city` below is null even if the trip has one.
  const cities = answer.data?.data?.cities ?? [];
  // Finds the trip's city in the loaded list by id, so the dropdown gets one of its own items as
  // its value. A city that is not offered gives null: with id 7 in the trip and 3 and 9 in the
  // list, the field shows no choice and submit receives null.
  const city = cities.find(({ id }) => id === trip.city?.id) ?? null;
  // Has three states: undefined while it is unknown, which makes the form wait, false to hide the
  // visa section, and true to show it.
  const needsVisa = useNeedsVisa(employeeId);
  return (
    <RequestForm
      form={form}
      needs={[answer]}
      isAwaited={needsVisa === undefined}
      // The visa of an edited trip is kept, even when the employee no longer gets the visa fields.
      onSubmit={() => void form.submit({ city })}
    >
      <FormSection title={t('business_trip_details')}>
        <DropDownModal
          label={t('destination')}
          placeholder={t('destination')}
          iconLeft={drawings.mapMarker}
          items={cities}
          itemValue="id"
          itemLabel="name"
          enableSearchFilter={cities.length > 12}
          value={city}
          onChange={(chosen) => set({ city: chosen })}
        />
        <DayField label="from" day={trip.from} onChange={(from) => set({ from })} />
        <DayField label="end" day={trip.to} near={trip.from} onChange={(to) => set({ to })} />
        <ChoicesField
          label={t('additional_services')}
          placeHolder={t('additional_services')}
          icon={images.coinsHand}
          options={Trip_AdditionalServices}
          selected={trip.services}
          onChange={(services) => set({ services })}
        />
      </FormSection>
      <FormSection>
        <TicketFields
          ticket={trip}
          set={set}
          employeeId={employeeId}
          membersPlaceholder={t('members')}
        />
      </FormSection>
      {needsVisa ? (
        <FormSection>
          <FormSwitch
            title={t('re_entry_exit_required')}
            checked={trip.wantsVisa}
            onChange={(wantsVisa) => set({ wantsVisa })}
          />
          {trip.wantsVisa ? <VisaFields visa={trip} set={set} /> : null}
        </FormSection>
      ) : null}
    </RequestForm>
  );
}
