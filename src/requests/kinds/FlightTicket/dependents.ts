import {
  type FamilyDependent,
  type FlightTicketPolicy,
  getDocumentNumber,
} from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { customParseISO, differenceInYears } from '@/utils/isoDates';
import { getNow } from '@/utils/timeOfDay';
import { type Identity, identitySchema, NOBODY, readGender, requiredText } from './Identity';

/** A dependent who travels with the employee. */
export type FlightDependentRecord = Identity & {
  /** A key of `relationships_i18n`. */
  relationship: string;
  /** Id of the dependent in the employee's profile; null for one entered by hand. */
  family_detail_id: number | null;
};

export const NO_DEPENDENT: FlightDependentRecord = {
  ...NOBODY,
  relationship: '',
  family_detail_id: null,
};

export const dependentSchema = identitySchema.extend({ relationship: requiredText() });

export const fromFamily = (member: FamilyDependent): FlightDependentRecord => ({
  ...NO_DEPENDENT,
  first_name: member.first_name ?? '',
  last_name: member.last_name ?? '',
  gender: readGender(member.gender),
  date_of_birth: member.date_of_birth ?? '',
  relationship: member.relation ?? '',
  id_number: getDocumentNumber(member),
  family_detail_id: member.family_detail_id,
});

/** Undefined for an invalid date. */
export function getAgeInYears(birthday: string): number | undefined {
  const age = differenceInYears(getNow(), customParseISO(birthday));
  return Number.isNaN(age) ? undefined : age;
}

/** How much of the ticket the company pays, in percent. */
export function getCoverage(
  age: number | undefined,
  {
    dependent_restriction_operator: operator,
    dependent_age,
    dependent_coverage_percentage,
  }: FlightTicketPolicy,
): number {
  const limit = Number(dependent_age);
  const isRestricted =
    age !== undefined &&
    ((operator === 'less_than_or_equal_to' && age <= limit) ||
      (operator === 'greater_than_or_equal_to' && age >= limit));
  return isRestricted ? Number(dependent_coverage_percentage) : 100;
}

/** If the policy allows exceptions, more dependents can be added than it covers. */
export function getDependentLimits(
  count: number,
  {
    exception_allowed: allowsMore,
    no_of_dependents_covered: covered,
    max_no_of_dependents_covered: most,
  }: FlightTicketPolicy,
) {
  const limit = (allowsMore ? most : covered) ?? Number.POSITIVE_INFINITY;
  return {
    mayAdd: count < limit,
    /** The number of dependents that the policy covers, once there are more. */
    exceeded: allowsMore && covered != null && count > covered ? covered : undefined,
  };
}
