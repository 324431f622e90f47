import { t } from '@/i18n/i18n';

/** The kind of document that identifies a beneficiary, as far as it is known. */
export type SehaBeneficiaryDocumentKind =
  'national_id' | 'iqama' | 'border' | 'unsupported' | 'non_saudi' | 'unknown';

export type SehaBeneficiaryIdIssue = 'missing' | 'invalid' | null;
export type SehaBeneficiaryBannerKind = 'invalid' | 'missing' | 'empty';

type Text = string | null | undefined;
type Person = { documentType?: string | null; isSaudiNational?: boolean | null };

/** The current identity of the person for whom a medical report was written. */
export type SehaBeneficiaryIdentification = {
  documentNumber: string | null;
  documentType?: string;
  isSaudiNational?: boolean;
};

export const SEHA_BENEFICIARY_COPY = {
  invalidBanner: 'seha_beneficiary_id_invalid',
  missingBanner: 'seha_beneficiary_id_missing',
  emptyBanner: 'seha_beneficiary_id_empty',
  missingError: 'seha_beneficiary_id_required',
  documentLabel: 'seha_beneficiary_document_label',
  notSet: 'seha_beneficiary_id_not_set',
  refresh: 'action.refresh',
} as const;

const DOCUMENT_TYPES: readonly (readonly [SehaBeneficiaryDocumentKind, readonly string[]])[] = [
  ['national_id', ['id', 'national_id', 'nationalid', 'national_id_number']],
  ['iqama', ['iqama', 'iqama_number', 'iqama_no']],
  [
    'border',
    [
      'border',
      'border_no',
      'border_number',
      // The service's own spelling.
      'boarder',
      'boarder_no',
      'boarder_number',
    ],
  ],
  ['unsupported', ['passport']],
];

const NUMBERS: readonly (readonly [RegExp, SehaBeneficiaryDocumentKind])[] = [
  [/^1\d{9}$/, 'national_id'],
  [/^2\d{9}$/, 'iqama'],
  [/^[345]\d{9}$/, 'border'],
];

export function resolveSehaBeneficiaryDocumentKind(
  documentType?: string | null,
  isSaudiNational?: boolean | null,
): SehaBeneficiaryDocumentKind {
  if (isSaudiNational === true) return 'national_id';
  const type = (documentType ?? '')
    .trim()
    .toLowerCase()
    .replace(/[.\s-]+/g, '_')
    .replace(/^_+|_+$/g, '');
  const known = DOCUMENT_TYPES.find(([, types]) => types.includes(type))?.[0];
  return known ?? (isSaudiNational === false ? 'non_saudi' : 'unknown');
}

/** Why Seha can't find anybody with this number; null when nothing is wrong with it. */
export function getBeneficiaryIdIssue(
  documentNumber?: string | null,
  { documentType, isSaudiNational }: Person = {},
): SehaBeneficiaryIdIssue {
  const number = documentNumber?.trim();
  if (!number) return 'missing';
  const kind = NUMBERS.find(([pattern]) => pattern.test(number))?.[1];
  if (!kind || (kind === 'national_id' && isSaudiNational === false)) return 'invalid';
  const declared = resolveSehaBeneficiaryDocumentKind(documentType, isSaudiNational);
  const isOpen = declared === 'unknown' || declared === 'non_saudi';
  return isOpen || declared === kind ? null : 'invalid';
}

/**
 * When neither the document type nor the nationality is known, a number may have no issue but isn't
 * certainly valid.
 */
export function isStrictlyValidBeneficiaryIdentification(
  documentNumber?: string | null,
  documentType?: string | null,
  isSaudiNational?: boolean | null,
): boolean {
  return (
    resolveSehaBeneficiaryDocumentKind(documentType, isSaudiNational) !== 'unknown' &&
    getBeneficiaryIdIssue(documentNumber, { documentType, isSaudiNational }) === null
  );
}

const clean = (text: Text) =>
  (text ?? '')
    .trim()
    .replace(/[‘’“”]/g, "'")
    .replace(/\s+/g, ' ');

/**
 * When the service's message only asks for a number, returns which of the client's own banners to
 * show instead.
 */
export function getSehaBeneficiaryProfileSetupBannerKind(
  message?: string | null,
): 'empty' | 'missing' | null {
  const text = clean(message);
  if (!text) return null;
  if (text === clean(t(SEHA_BENEFICIARY_COPY.emptyBanner))) return 'empty';
  if (text === clean(t(SEHA_BENEFICIARY_COPY.missingBanner))) return 'missing';
  const words = text.toLowerCase();
  const asksForNumber =
    /national id|iqama|border (number|no)/.test(words) &&
    !/invalid|retry/.test(words) &&
    (/refresh|seha leave id/.test(words) ||
      (words.includes('profile') && words.includes('employee')));
  return asksForNumber ? 'missing' : null;
}

export const isSehaBeneficiaryProfileSetupBannerMessage = (message?: string | null): boolean =>
  getSehaBeneficiaryProfileSetupBannerKind(message) !== null;

export function resolveSehaStoredBeneficiaryErrorIssue(
  message?: string | null,
): SehaBeneficiaryIdIssue {
  if (!message?.trim()) return null;
  return isSehaBeneficiaryProfileSetupBannerMessage(message) ? 'missing' : 'invalid';
}

/**
 * The error that Seha reported for the number at the last verification. Undefined when there is no
 * number any more.
 */
export function resolveEffectiveStoredSehaBeneficiaryError(
  storedError: string | null | undefined,
  issue: SehaBeneficiaryIdIssue,
  isPending = false,
): string | undefined {
  const message = storedError?.trim();
  if (!message || (issue === 'missing' && !isPending)) return undefined;
  return isSehaBeneficiaryProfileSetupBannerMessage(message) ? undefined : message;
}

export function getSehaBeneficiaryBannerKind(
  issue: SehaBeneficiaryIdIssue,
  isSehaIdEmpty: boolean,
  isSubmitAttempted: boolean,
): SehaBeneficiaryBannerKind {
  if (issue === 'invalid') return 'invalid';
  return isSehaIdEmpty && !isSubmitAttempted ? 'empty' : 'missing';
}

export const shouldShowSehaBeneficiaryMissingFieldError = ({
  documentMissing,
  submitAttempted,
  sehaLeaveIdValid = false,
  backendError,
}: {
  documentMissing: boolean;
  submitAttempted: boolean;
  sehaLeaveIdValid?: boolean;
  backendError?: string | null;
}): boolean => documentMissing && !backendError?.trim() && (submitAttempted || sehaLeaveIdValid);
