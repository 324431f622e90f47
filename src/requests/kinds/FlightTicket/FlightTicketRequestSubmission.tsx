import { useState } from 'react';
import { View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useAnswer } from '@/core/store/useAnswer';
import { getNewFlightTicketRequest } from '@/data/requests/flightTicket/flightTicketRequestActions';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { AwaitedSections } from '../../form/AwaitedSections';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequesterId } from '../../form/useRequestForm';
import { FlightTicketForm } from './FlightTicketForm';

/** The fields start with the traveller's data from the employee's profile. */
export default function FlightTicketRequestSubmission({ params }: RequestFormProps) {
  const offer = useAnswer(getNewFlightTicketRequest, useRequesterId(params));
  const { data, isFetchedAfterMount } = offer;
  // Waits for fresh data: default values are read once, so a cached answer would stay in the form.
  // Later data may be refused, which must not close the form.
  const [opened, setOpened] = useState<NewFlightTicketRequestData>();
  if (!opened && data && isFetchedAfterMount) setOpened(data.data ?? {});
  if (opened) {
    return <FlightTicketForm params={params} offer={data?.data ?? opened} query={offer} />;
  }
  if (offer.error) return <LoadFailure error={offer.error} onRetry={() => void offer.refetch()} />;
  return (
    // The placeholders cover their whole parent, which must not include the header.
    <View style={layoutSharedStyles.flex}>
      <AwaitedSections />
    </View>
  );
}
