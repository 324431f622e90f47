/*
 * Builds the rows that describe who travels on a ticket, the employee as well as the dependents.
 * Both are first brought into the common `TravelerIdentity` shape, because their facts use
 * different field names, and then share one function for the identity rows. Dependents
 * additionally get a name, relation, coverage and a mark when they exceed the policy.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';
import type { FlightTicketFacts, TravelerIdentity } from './FlightTicketFacts';

/**
 * Partial, so that looking up an unknown value is typed as possibly undefined and callers must
 * provide a fallback.
 */
type LabelKeys = Partial<Record<string, TranslationKey>>;

/**
 * Keys are in lower case; the lookup converts the gender first, so 'FEMALE' is found too.
 */
export const GENDER_LABEL_KEY: LabelKeys = {
  male: 'label.male',
  female: 'label.female',
};

/**
 * Looked up without any change of case; a type that isn't listed here is shown as it was received.
 */
export const TRAVEL_DOCUMENT_TYPE_LABEL_KEY: LabelKeys = {
  passport: 'label.passport-1',
  national_id: 'label.national_id',
  iqama: 'label.iqama',
};

/**
 * Rows without a value are dropped by `withValues`, so each identity field may be missing.
 */
export function getTravelerIdentityProperties(
  identity: TravelerIdentity,
  t: Translate,
): RequestDetailsProperty[] {
  const { gender, documentType, documentNumber, passportNumber } = identity;
  const genderKey = GENDER_LABEL_KEY[gender?.toLowerCase() ?? ''];
  const documentKey = TRAVEL_DOCUMENT_TYPE_LABEL_KEY[documentType ?? ''];
  // For somebody with only a passport both numbers can be the same, such as 'P1', and the second
  // row would just repeat the first.
  const otherPassport = passportNumber === documentNumber ? '' : passportNumber;
  return withValues([
    { type: 'text', labelKey: 'label.gender', value: genderKey ? t(genderKey) : gender },
    { type: 'date', labelKey: 'label.date_of_birth', value: identity.dateOfBirth },
    {
      type: 'text',
      labelKey: 'label.document_id_type',
      value: documentKey ? t(documentKey) : documentType,
    },
    { type: 'copyable-text', labelKey: 'label.document_number', value: documentNumber ?? '' },
    { type: 'copyable-text', labelKey: 'label.passport_number', value: otherPassport ?? '' },
    { type: 'date', labelKey: 'label.ID_passport_expiry_date', value: identity.expiryDate },
  ]);
}

/** The employee's identity for the airline. */
export function getFlightTicketTravelerProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const traveler = getRequestSource<FlightTicketFacts>(details).traveler_info;
  if (!traveler) return [];
  // No `passportNumber` is given for the employee, so that row is left out.
  const identity: TravelerIdentity = {
    gender: traveler.gender,
    dateOfBirth: traveler.birth_date,
    documentType: traveler.id_type,
    documentNumber: traveler.id_number,
    expiryDate: traveler.id_expiry_date,
  };
  return [
    ...withValues([
      { type: 'text', labelKey: 'label.first_name', value: traveler.first_name },
      { type: 'text', labelKey: 'label.last_name', value: traveler.last_name },
    ]),
    ...getTravelerIdentityProperties(identity, t),
  ];
}

export type DependentEntry = {
  id: number;
  /**
   * Set on the entry for the section, which opens if any entry has it, and repeated on the name's
   * row.
   */
  isPolicyException: boolean;
  properties: RequestDetailsProperty[];
};

/**
 * The dependents who travel too. If there are more than the policy covers, the last ones are
 * marked.
 */
export function getFlightTicketDependentsProperties(
  details: RequestDetails,
  t: Translate,
): DependentEntry[] {
  const source = getRequestSource<FlightTicketFacts>(details);
  // Without the exception flag nobody is marked, whatever the number says. With the flag, a
  // missing number counts as 0 and marks everybody.
  const covered = source.exception_attributes?.exception_no_of_dependents
    ? Number(source.no_of_dependents_covered ?? 0)
    : Number.POSITIVE_INFINITY;
  return (source.dependents ?? []).map((dependent, index) => {
    // Relies on the order received: with 2 covered, the dependents at indexes 0 and 1 are covered
    // and those from index 2 on are marked.
    const isPolicyException = index >= covered;
    // `??` keeps a coverage of 0, which is shown as '0%'; only a missing or empty one loses its
    // row.
    const coverage = dependent.coverage_percentage ?? '';
    const identity: TravelerIdentity = {
      gender: dependent.gender,
      dateOfBirth: dependent.date_of_birth,
      documentType: dependent.id_type,
      documentNumber: dependent.id_number,
      passportNumber: dependent.passport_number,
      expiryDate: dependent.id_expiry_date,
    };
    // The name's row stands outside `withValues`, so it stays even without a name and can carry
    // the mark.
    return {
      id: dependent.id,
      isPolicyException,
      properties: [
        {
          type: 'text',
          labelKey: 'label.dependent_name',
          value: dependent.name_i18n,
          isPolicyException,
        },
        ...withValues([{ type: 'text', labelKey: 'label.relation', value: dependent.relation }]),
        ...getTravelerIdentityProperties(identity, t),
        ...withValues([
          {
            type: 'text',
            labelKey: 'label.ticket_coverage',
            value: coverage === '' ? '' : `${coverage}%`,
          },
        ]),
      ],
    };
  });
}
