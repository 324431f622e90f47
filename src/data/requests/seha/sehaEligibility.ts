/*
 * Decides which leaves involve Seha, from the leave type's name, the company's country and its
 * verification setting, and checks the form of an entered Seha leave ID. Type names are compared
 * without regard to case but aren't trimmed, while the country must match its constant exactly.
 * The ID field follows a looser rule than the other features: for sick leave the country is
 * enough, whereas maternity and paternity leaves need the setting too.
 */
import type { TranslationKey } from '@/i18n/i18n';
import { isSehaVerificationEnabled } from './isSehaVerificationEnabled';

type LeaveTypeName = string | null | undefined;
type Company = { countryName?: string | null; sehaVerificationEnabled?: unknown };

export const SAUDI_COUNTRY_NAME = 'Kingdom of Saudi Arabia';

/**
 * PSL123 passes; psl123, PSL-123 and a bare PSL don't.
 */
const SEHA_ID = /^(?:PSL|GSL)\d+$/;

export function isMaternityOrPaternityLeaveType(name: LeaveTypeName): boolean {
  return ['maternity', 'paternity'].includes(name?.toLowerCase() ?? '');
}

export function isSehaEligibleLeaveType(name: LeaveTypeName): boolean {
  return name?.toLowerCase() === 'sick' || isMaternityOrPaternityLeaveType(name);
}

export function isSaudiCompanyForSeha({ countryName }: Pick<Company, 'countryName'>): boolean {
  return countryName === SAUDI_COUNTRY_NAME;
}

export function getShowSehaFeatures(company: Company): boolean {
  return (
    isSaudiCompanyForSeha(company) && isSehaVerificationEnabled(company.sehaVerificationEnabled)
  );
}

/**
 * For sick leaves in Saudi Arabia, the ID can be entered even when the company doesn't verify it.
 */
export function shouldShowSehaIdField({
  leaveType,
  ...company
}: Company & { leaveType?: LeaveTypeName }): boolean {
  if (isMaternityOrPaternityLeaveType(leaveType)) return getShowSehaFeatures(company);
  return isSehaEligibleLeaveType(leaveType) && isSaudiCompanyForSeha(company);
}

/** The translation key of the error in an entered Seha leave ID, if there is one. */
export function validateSehaId(
  id: string | null | undefined,
  isRequired = false,
): TranslationKey | undefined {
  const text = id?.trim() ?? '';
  // Blank input counts as valid unless an ID is required.
  if (text === '') return isRequired ? 'seha_id_empty_error' : undefined;
  return SEHA_ID.test(text) ? undefined : 'seha_id_format_error';
}

export function isSehaIdValid(id: string | null | undefined, isRequired = false): boolean {
  return validateSehaId(id, isRequired) === undefined;
}
