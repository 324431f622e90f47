/*
 * Lists the departure, return, route, trip type and cabin class of a flight ticket as rows with an
 * icon, a label and a value. TicketDetails picks the texts and attaches an ExceptionMark to what
 * the policy can reject; TicketDetailRow handles the layout and leaves out rows without a value.
 * The route takes one of two forms, depending on whether the ticket names a destination or just
 * airports.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import type { FlightTicketFacts } from '@/requests/kinds/FlightTicket/FlightTicketFacts';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { writeBareDay } from '@/utils/dateFormats';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { DetailsSection } from '../../details/DetailsSection';
import { ExceptionMark } from './ExceptionMark';

/**
 * Route, dates and class of a flight ticket, with marks on what the company's policy doesn't cover.
 */
export function TicketDetails({ ticket }: { ticket: Partial<FlightTicketFacts> }) {
  const { t } = useTranslation();
  // Either object may be absent, so everything below reads them with optional chaining. A missing
  // exception flag then counts as no exception.
  const { travel_destinations: places, exception_attributes: exceptions } = ticket;
  const destination = places?.destination?.name_i18n;
  const from = places?.origin_airport?.code;
  // A named destination wins over the airport code. This also settles the form of the route: with
  // a name there is one value, without it the row runs from the origin's code to the
  // destination's.
  const to = destination || places?.destination_airport?.code;
  // Built once because both forms of the route end with it. Just one of the two is rendered, so
  // the mark never appears twice.
  const destinationMark = (
    <ExceptionMark
      isShown={exceptions?.exception_destination}
      text={t('communication.user_policy_does_not_support_the_choosen_destination')}
    />
  );
  // In the airport form, the row's own value is the origin, and the children add the rest in
  // reading order: the origin's mark, an arrow, the destination, the destination's mark. Each mark
  // thus stands right after the place that it concerns. A ticket without round_trip is labelled as
  // one way.
  return (
    <DetailsSection title={t('label.ticket_details')}>
      <TicketDetailRow
        Icon="calendar"
        label={t('departureDate')}
        value={writeBareDay(ticket.departure_date ?? '')}
        isPill
      />
      <TicketDetailRow
        Icon="calendar"
        label={t('returnDate')}
        value={writeBareDay(ticket.return_date ?? '')}
        isPill
      />
      {destination ? (
        <TicketDetailRow Icon="mapMarker" label={t('destination')} value={to}>
          {destinationMark}
        </TicketDetailRow>
      ) : (
        <TicketDetailRow Icon="mapMarker" label={t('from')} labelEnd={t('to')} value={from}>
          <ExceptionMark
            isShown={exceptions?.exception_origin}
            text={t('communication.the_users_policy_does_not_support_the_chosen_origin')}
          />
          <Arrow />
          <Value text={to} />
          {destinationMark}
        </TicketDetailRow>
      )}
      <TicketDetailRow
        Icon="plane"
        label={t('label.trip_type')}
        value={t(ticket.round_trip ? 'label.round_trip' : 'label.one_way')}
      >
        <ExceptionMark
          isShown={exceptions?.exception_trip}
          text={t(
            'communication.the_users_policy_does_not_support_the_chosen_trip_type_but_you_can_still_proceed_with_the_request.',
          )}
        />
      </TicketDetailRow>
      <TicketDetailRow
        Icon="type"
        label={t('label.cabin_class')}
        value={ticket.flight_classes_i18n}
      >
        <ExceptionMark
          isShown={exceptions?.exception_class}
          text={t('communication.user_policy_does_not_support_the_chosen_cabin_class')}
        />
      </TicketDetailRow>
    </DetailsSection>
  );
}

type TicketDetailRowProps = {
  Icon: RequestDrawing;
  /**
   * Expected to be translated already, like labelEnd.
   */
  label: string;
  /** Shown after the label and an arrow. */
  labelEnd?: string;
  /** Without a value, the row is hidden. */
  value: string | null | undefined;
  /**
   * Draws the value as a small status pill instead of plain text.
   */
  isPill?: boolean;
  /**
   * Placed after the value on the same side. They vanish along with the row when there is no
   * value.
   */
  children?: ReactNode;
};

function TicketDetailRow({ Icon, label, labelEnd, value, isPill, children }: TicketDetailRowProps) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Covers null, undefined and an empty string, so callers can pass optional fields straight in.
  // It has to come after useAppContext, since a hook can't be skipped between renders.
  if (!value) return null;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <IconCreator Icon={drawings[Icon]} size={20} color={theme.GRAY500} />
        <CustomText text={label} style={text.textRegular14Gray600} />
        {labelEnd ? (
          <>
            <Arrow />
            <CustomText text={labelEnd} style={text.textRegular14Gray600} />
          </>
        ) : null}
      </View>
      <View style={styles.side}>
        {isPill ? (
          <RequestStatusView isSmallStatus statusTitleI18n={value} />
        ) : (
          <Value text={value} />
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * Shared by the row's main value and the second place of the route, so that both look alike.
 */
const Value = ({ text }: { text: string | null | undefined }) => (
  <CustomText text={text} style={TextStyles(useAppContext().theme).textMedium14GRAY700} />
);

/**
 * Points from the start to the end of the reading direction: the picture is flipped in Arabic,
 * where the row runs from right to left.
 */
const Arrow = () => (
  <Picture
    source={images.rightArrow}
    size={14}
    style={isLocaleIsAR() && layoutSharedStyles.flipX}
  />
);

/**
 * Both sides may shrink, so a long label or place name narrows instead of pushing the other side
 * off the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  side: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
