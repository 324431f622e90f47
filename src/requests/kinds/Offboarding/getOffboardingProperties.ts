/*
 * Turns an offboarding into the rows of the details page, in a fixed order: dates and initiator,
 * type and reason, then the two yes/no answers. Translated texts are preferred to raw values. Some
 * rows are built even without a value and go through `withDashes`, whereas the communication date
 * and the answers are left out when absent.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { getChoiceRow, withDashes } from '../../details/properties/withValues';

type Text = string | null;

/** What an offboarding has in addition to the fields of every request. */
export type OffboardingFacts = {
  initiator: Text;
  initiator_i18n: Text;
  communication_date: Text;
  termination_reason: Text;
  termination_reason_i18n: Text;
  termination_details: Text;
  /** Null until somebody has answered. */
  regrettable_departure: boolean | null;
  eligible_for_rehire: boolean | null;
};

type Answer = Pick<RequestDetailsProperty, 'labelKey'> & { answer: boolean | null | undefined };

/**
 * Returns an array so that the caller can spread it and an unanswered question adds no row. The
 * test is for a boolean, not for truthiness: false is an answer and gives a "no" badge, while null
 * and undefined give nothing.
 */
const getAnswerRow = ({ labelKey, answer }: Answer): RequestDetailsProperty[] =>
  typeof answer === 'boolean'
    ? [{ type: 'badge', labelKey, badgeTextKey: answer ? 'label.yes' : 'label.no' }]
    : [];

/**
 * The offboarding fields are partial, so each may be missing altogether as well as null. The
 * fallbacks use `||`, which also passes over empty strings: an empty `last_working_day` gives way
 * to `date`.
 */
export function getOffboardingProperties(
  details: RequestDetails & Partial<OffboardingFacts>,
): RequestDetailsProperty[] {
  const { communication_date, regrettable_departure, eligible_for_rehire } = details;
  return [
    ...withDashes([
      {
        type: 'date',
        labelKey: 'label.last_working_day',
        value: details.last_working_day || details.date,
      },
      getChoiceRow('label.initiated_by', details.initiator_i18n || details.initiator),
    ]),
    ...(communication_date
      ? [{ type: 'date', labelKey: 'label.communication_date', value: communication_date } as const]
      : []),
    ...withDashes([
      getChoiceRow(
        'offboarding.offboarding_request_for_employee.offboarding_types',
        details.termination_type_i18n || details.termination_type,
      ),
      getChoiceRow(
        'offboarding.offboarding_request.offboarding_reason',
        details.termination_reason_i18n || details.termination_reason,
      ),
    ]),
    ...getAnswerRow({ labelKey: 'regrettableDeparture', answer: regrettable_departure }),
    ...getAnswerRow({
      labelKey:
        'offboarding.offboarding_request_for_employee.offboarding_types.employee_elifible_for_rehire',
      answer: eligible_for_rehire,
    }),
  ];
}
