import {
  resolveSehaBackendBeneficiaryIssue,
  resolveSehaBeneficiarySubmitIssue,
  resolveSehaDisplayedBeneficiaryId,
  resolveSehaFreshIdentificationValid,
  resolveSehaIdentificationLookupFailed,
  resolveSehaIdentificationPending,
} from '@/data/requests/seha/sehaBeneficiaryResolvers';
import {
  getBeneficiaryIdIssue,
  resolveEffectiveStoredSehaBeneficiaryError,
  type SehaBeneficiaryIdentification,
  type SehaBeneficiaryIdIssue,
} from '@/data/requests/seha/sehaBeneficiaryRules';
import {
  getSehaEmployeeDocumentNumber,
  type SehaShowRequest,
} from '@/data/requests/seha/sehaRequestParsers';
import type { SehaFooterModel } from './sehaViewModelBuilders';

/** The query for the employee's current identity; the request has the one from the last check. */
export type SehaIdentityLookup = {
  data?: SehaBeneficiaryIdentification;
  error?: unknown;
  isLoading: boolean;
  isRefetching: boolean;
  isFetched: boolean;
  isError: boolean;
};

export type SehaBeneficiary = {
  number?: string;
  /** The fault of the number that is shown. */
  issue: SehaBeneficiaryIdIssue;
  /** A fault that prevents another check. */
  submitIssue: SehaBeneficiaryIdIssue;
  /** Seha's error message about the number, as long as it still applies. */
  complaint?: string;
  isNumberWrong: boolean;
  /** The error of the query if the number is unknown because of it. */
  failure?: unknown;
};

export function getSehaBeneficiary(
  request: SehaShowRequest,
  footer: SehaFooterModel | undefined,
  { data: fresh, error, isLoading, isRefetching, isFetched, isError }: SehaIdentityLookup,
): SehaBeneficiary {
  const hasFooterAction = !!footer?.action;
  const state = {
    shouldPrefetchIdentification: hasFooterAction,
    isIdentificationLoading: isLoading,
    isRefreshingBeneficiaryId: isRefetching,
  };
  const hasFailed = resolveSehaIdentificationLookupFailed({
    ...state,
    isIdentificationFetched: isFetched,
    prefetchedIdentification: fresh,
    identificationQueryErrored: isError,
  });
  const stored = getSehaEmployeeDocumentNumber(request);
  const number = resolveSehaDisplayedBeneficiaryId(fresh, stored, !hasFailed);
  const { employee } = request;
  const person = {
    documentType: fresh?.documentType ?? employee?.identification_info?.document_type,
    isSaudiNational: fresh?.isSaudiNational ?? employee?.is_saudi_national,
  };
  const numberIssue = getBeneficiaryIdIssue(number, person);
  const isPending = resolveSehaIdentificationPending(state);
  const storedError = request.seha_beneficiary_id_error?.trim();
  const isSettled = resolveSehaFreshIdentificationValid({
    storedBeneficiaryError: storedError,
    beneficiaryIdChanged: !!fresh?.documentNumber && fresh.documentNumber !== stored,
    resolvedNationalId: number,
    resolvedDocumentType: person.documentType,
    resolvedIsSaudiNational: person.isSaudiNational,
    identificationRefetchFailed: isError,
    prefetchedIdentification: fresh,
  });
  const complaint = isSettled
    ? undefined
    : resolveEffectiveStoredSehaBeneficiaryError(storedError, numberIssue, isPending);
  const facts = {
    hasFooterAction,
    storedBeneficiaryError: complaint,
    freshIdentificationValid: isSettled,
  };
  // A number that is loading or failed to load doesn't count as missing.
  const isUnknown = !number && (isLoading || hasFailed);
  return {
    number,
    issue: resolveSehaBackendBeneficiaryIssue(facts) ?? (isUnknown ? null : numberIssue),
    submitIssue: resolveSehaBeneficiarySubmitIssue({
      ...facts,
      ...person,
      identificationPending: isPending,
      nationalId: number,
    }),
    complaint,
    isNumberWrong: numberIssue === 'invalid',
    failure: hasFailed ? error : undefined,
  };
}
