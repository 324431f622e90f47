import type { Translate } from '@/i18n/i18n';
import type { SehaShowRequest } from './parseSehaShowRequest';
import {
  getBeneficiaryIdIssue,
  isStrictlyValidBeneficiaryIdentification,
  type SehaBeneficiaryIdentification,
  type SehaBeneficiaryIdIssue,
} from './sehaBeneficiaryRules';

/** The employee's identity as it is now; the request knows it as it was at the last check. */
export type SehaIdentityLookup = {
  data?: SehaBeneficiaryIdentification;
  isLoading: boolean;
  isRefetchError: boolean;
};

export type SehaBeneficiary = {
  number?: string;
  /** As long as there is one, a check can't succeed. */
  issue?: SehaBeneficiaryIdIssue;
  /** What Seha said is wrong, while it still applies. */
  complaint?: string;
  isNumberWrong: boolean;
};

const clean = (text: string) =>
  text
    .trim()
    .replace(/[‘’“”]/g, "'")
    .replace(/\s+/g, ' ');

/** Whether the service only asks to set up the number, which the client says in its own words. */
export function isSehaBeneficiaryProfileSetupBannerMessage(message: string, t: Translate): boolean {
  const text = clean(message);
  const own = [t('seha_beneficiary_id_missing'), t('seha_beneficiary_id_empty')].map(clean);
  if (own.includes(text)) return true;
  const words = text.toLowerCase();
  return (
    /national id|iqama|border (number|no)/.test(words) &&
    !/invalid|retry/.test(words) &&
    /refresh|seha leave id|profile.*employee|employee.*profile/.test(words)
  );
}

/** Whether the identity has been put right since Seha complained. */
function isComplaintSettled(
  stored: SehaBeneficiaryIdentification,
  current: SehaBeneficiaryIdentification,
  { data, isRefetchError }: SehaIdentityLookup,
): boolean {
  if (!data || isRefetchError || !isStrictlyValidBeneficiaryIdentification(current)) return false;
  return (
    data.documentNumber !== stored.documentNumber || isStrictlyValidBeneficiaryIdentification(data)
  );
}

export function getSehaBeneficiary(
  { beneficiary: stored, beneficiaryError }: SehaShowRequest,
  lookup: SehaIdentityLookup,
  t: Translate,
): SehaBeneficiary {
  const { data, isLoading } = lookup;
  const current = data
    ? {
        documentNumber: data.documentNumber,
        documentType: data.documentType ?? stored.documentType,
        isSaudiNational: data.isSaudiNational ?? stored.isSaudiNational,
      }
    : stored;
  const number = current.documentNumber;
  // Not known yet is not missing.
  if (!number) return { issue: isLoading ? undefined : 'missing', isNumberWrong: false };
  const issue = getBeneficiaryIdIssue(current);
  const complaint =
    beneficiaryError &&
    !isSehaBeneficiaryProfileSetupBannerMessage(beneficiaryError, t) &&
    !isComplaintSettled(stored, current, lookup)
      ? beneficiaryError
      : undefined;
  return {
    number,
    issue: complaint ? 'invalid' : issue,
    complaint,
    isNumberWrong: issue === 'invalid',
  };
}
