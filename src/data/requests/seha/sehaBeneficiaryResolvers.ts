/*
 * Pure functions that decide which id number to display, whether the identity lookup is running or
 * has failed, and whether an earlier complaint from Seha still blocks a verification. The caller
 * holds all state and passes it in. A true result of the correction check, handed on as
 * freshIdentificationValid, silences a stored complaint; the submit check then judges the number
 * itself. The format rules come from sehaBeneficiaryRules.
 */
import {
  getBeneficiaryIdIssue,
  isStrictlyValidBeneficiaryIdentification,
  resolveSehaStoredBeneficiaryErrorIssue,
  type SehaBeneficiaryIdentification,
  type SehaBeneficiaryIdIssue,
} from './sehaBeneficiaryRules';

type Text = string | null | undefined;
type Fresh = SehaBeneficiaryIdentification | null | undefined;

/** The state of the request for the employee's current identity. */
type Lookup = {
  shouldPrefetchIdentification: boolean;
  isIdentificationLoading: boolean;
  isRefreshingBeneficiaryId: boolean;
};

export const resolveSehaIdentificationPending = ({
  shouldPrefetchIdentification,
  isIdentificationLoading,
  isRefreshingBeneficiaryId,
}: Lookup): boolean =>
  shouldPrefetchIdentification && (isIdentificationLoading || isRefreshingBeneficiaryId);

/**
 * A failure needs a finished attempt, no load or refresh in progress, an error and no identity at
 * hand. An identity kept from an earlier load therefore outweighs a later error, and a lookup that
 * ends without an error but finds nobody isn't a failure.
 */
export const resolveSehaIdentificationLookupFailed = ({
  isIdentificationFetched,
  prefetchedIdentification,
  identificationQueryErrored,
  ...lookup
}: Lookup & {
  isIdentificationFetched: boolean;
  prefetchedIdentification?: Fresh;
  identificationQueryErrored: boolean;
}): boolean =>
  lookup.shouldPrefetchIdentification &&
  isIdentificationFetched &&
  !resolveSehaIdentificationPending(lookup) &&
  !prefetchedIdentification &&
  identificationQueryErrored;

/**
 * The employee's current id number. The number from the request is used only while the current one
 * is unknown.
 */
export function resolveSehaDisplayedBeneficiaryId(
  fresh?: Fresh,
  storedNumber?: string | null,
  isStoredAllowed = true,
): string | undefined {
  // A loaded identity wins even when its number is null: the result is then undefined, not the
  // stored number.
  const number = fresh ? fresh.documentNumber : isStoredAllowed && storedNumber;
  return (number || '').trim() || undefined;
}

/** Whether the identity has been corrected since Seha reported an error in it. */
export function resolveSehaFreshIdentificationValid({
  storedBeneficiaryError,
  beneficiaryIdChanged,
  resolvedNationalId,
  resolvedDocumentType: documentType,
  resolvedIsSaudiNational: isSaudiNational,
  identificationRefetchFailed = false,
  prefetchedIdentification: fresh,
}: {
  storedBeneficiaryError?: Text;
  beneficiaryIdChanged: boolean;
  resolvedNationalId?: Text;
  resolvedDocumentType?: Text;
  resolvedIsSaudiNational?: boolean | null;
  identificationRefetchFailed?: boolean;
  prefetchedIdentification?: Fresh;
}): boolean {
  const isStrict = isStrictlyValidBeneficiaryIdentification(
    resolvedNationalId,
    documentType,
    isSaudiNational,
  );
  if (storedBeneficiaryError?.trim()) {
    // After a reported error, a number whose document kind is unknown isn't enough, even if its
    // digits fit a pattern.
    if (identificationRefetchFailed || !fresh || !isStrict) return false;
    if (beneficiaryIdChanged) return true;
    // With an unchanged number, the loaded record must carry that same number and pass the strict
    // check with its own type and nationality. Without the comparison, a valid record could vouch
    // for a different number.
    const { documentNumber, ...person } = fresh;
    return (
      documentNumber?.trim() === resolvedNationalId?.trim() &&
      isStrictlyValidBeneficiaryIdentification(
        documentNumber,
        person.documentType,
        person.isSaudiNational,
      )
    );
  }
  if (beneficiaryIdChanged) return isStrict;
  // Without a complaint or a change, the lenient check is enough: 2012345678 with neither type nor
  // nationality passes here, but not the strict check above.
  return (
    !!fresh &&
    getBeneficiaryIdIssue(fresh.documentNumber, fresh) === null &&
    getBeneficiaryIdIssue(resolvedNationalId, { documentType, isSaudiNational }) === null
  );
}

type Complaint = {
  hasFooterAction: boolean;
  storedBeneficiaryError?: Text;
  freshIdentificationValid: boolean;
};

export function resolveSehaBackendBeneficiaryIssue({
  hasFooterAction,
  storedBeneficiaryError,
  freshIdentificationValid,
}: Complaint): 'invalid' | null {
  if (!hasFooterAction || freshIdentificationValid) return null;
  const issue = resolveSehaStoredBeneficiaryErrorIssue(storedBeneficiaryError);
  // A stored message that merely asks for a number gives 'missing' and is dropped here, because
  // the submit check finds out from the current number whether one is missing.
  return issue === 'invalid' ? issue : null;
}

/** Why a verification can't succeed; null when nothing prevents it. */
export function resolveSehaBeneficiarySubmitIssue({
  identificationPending,
  nationalId,
  documentType,
  isSaudiNational,
  ...complaint
}: Complaint & {
  identificationPending: boolean;
  nationalId?: Text;
  documentType?: Text;
  isSaudiNational?: boolean | null;
}): SehaBeneficiaryIdIssue {
  const issue = resolveSehaBackendBeneficiaryIssue(complaint);
  if (issue || !complaint.hasFooterAction) return issue;
  // While the identity loads, even a well-formed nationalId counts as missing. An 'invalid'
  // complaint has already been returned above and takes precedence.
  if (identificationPending) return 'missing';
  return getBeneficiaryIdIssue(nationalId, { documentType, isSaudiNational });
}
