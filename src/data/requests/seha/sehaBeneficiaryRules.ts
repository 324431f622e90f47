/** Who a medical report was written for, as Seha knows people. */
export type SehaBeneficiaryIdentification = {
  documentNumber?: string;
  documentType?: string;
  isSaudiNational?: boolean;
};

export type SehaBeneficiaryIdIssue = 'missing' | 'invalid';

type NumberKind = 'national_id' | 'iqama' | 'border';
type DocumentKind = NumberKind | 'unsupported' | 'unknown';

const DOCUMENT_TYPES: Record<Exclude<DocumentKind, 'unknown'>, readonly string[]> = {
  national_id: ['id', 'national_id', 'nationalid', 'national_id_number'],
  iqama: ['iqama', 'iqama_number', 'iqama_no'],
  border: [
    'border',
    'border_no',
    'border_number',
    // The service's own spelling.
    'boarder',
    'boarder_no',
    'boarder_number',
  ],
  unsupported: ['passport'],
};

const NUMBERS: readonly [RegExp, NumberKind][] = [
  [/^1\d{9}$/, 'national_id'],
  [/^2\d{9}$/, 'iqama'],
  [/^[345]\d{9}$/, 'border'],
];

function resolveSehaBeneficiaryDocumentKind({
  documentType = '',
  isSaudiNational,
}: SehaBeneficiaryIdentification): DocumentKind {
  if (isSaudiNational) return 'national_id';
  const type = documentType
    .trim()
    .toLowerCase()
    .replace(/[.\s-]+/g, '_')
    .replace(/^_+|_+$/g, '');
  const kinds = Object.entries(DOCUMENT_TYPES) as [DocumentKind, readonly string[]][];
  return kinds.find(([, types]) => types.includes(type))?.[0] ?? 'unknown';
}

/** What keeps Seha from finding anybody under this identity. */
export function getBeneficiaryIdIssue(
  person: SehaBeneficiaryIdentification,
): SehaBeneficiaryIdIssue | undefined {
  const number = person.documentNumber?.trim();
  if (!number) return 'missing';
  const kind = NUMBERS.find(([pattern]) => pattern.test(number))?.[1];
  if (!kind || (kind === 'national_id' && person.isSaudiNational === false)) return 'invalid';
  const declared = resolveSehaBeneficiaryDocumentKind(person);
  return declared === 'unknown' || declared === kind ? undefined : 'invalid';
}

/** Without a known document or nationality, a number is only not known to be wrong. */
export function isStrictlyValidBeneficiaryIdentification(
  person: SehaBeneficiaryIdentification,
): boolean {
  const isKnown =
    person.isSaudiNational !== undefined ||
    resolveSehaBeneficiaryDocumentKind(person) !== 'unknown';
  return isKnown && getBeneficiaryIdIssue(person) === undefined;
}
