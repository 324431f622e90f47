import { View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useAnswer } from '@/core/store/useAnswer';
import { getNewFlightTicketRequest } from '@/data/requests/flightTicket/flightTicketRequestActions';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { AwaitedSections } from '../../form/AwaitedSections';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequesterId } from '../../form/useRequestForm';
import { FlightTicketForm } from './FlightTicketForm';

/** The form begins with what the company knows about the traveller. */
export default function FlightTicketRequestSubmission({ params }: RequestFormProps) {
  const offer = useAnswer(getNewFlightTicketRequest, useRequesterId(params));
  // Waits for fresh data: default values are read once, so a cached answer would stay in the form.
  if (offer.data && offer.isFetchedAfterMount)
    return <FlightTicketForm params={params} offer={offer.data.data ?? {}} />;
  if (offer.error) return <LoadFailure error={offer.error} onRetry={() => void offer.refetch()} />;
  return (
    // Below the header, which the placeholders would cover too.
    <View style={layoutSharedStyles.flex}>
      <AwaitedSections />
    </View>
  );
}
