/*
 * Decides whether a typed amount can be requested: findAmountFault names the limit it breaks, and
 * isWageRequestReady also demands eligibility and an amount above zero.
 */
import type { TranslationKey } from '@/i18n/i18n';
import type { EwaRequestDetail } from './ewaApi';

const LEAST = 100;

/** Returns why an amount can't be requested; undefined while none is entered. */
export function findAmountFault(
  amount: string,
  { allowed_amount }: EwaRequestDetail,
): TranslationKey | undefined {
  const value = Number(amount);
  // Negated so that NaN, as from "1.2.3", ends here too.
  if (!(value > 0)) return undefined;
  if (value < LEAST) return 'label.must_be_at_least_100';
  // A missing or unreadable limit counts as 0, so no amount passes.
  if (value > (Number(allowed_amount) || 0)) return 'label.request_cant_exceed_the_allowed';
  return undefined;
}

export const isWageRequestReady = (amount: string, details: EwaRequestDetail): boolean =>
  details.is_applicable_for_ewa === true && Number(amount) > 0 && !findAmountFault(amount, details);
