import { ApiFailure } from '@/core/http/ApiFailure';
import { normalizeSaudiPhone } from '@/utils/loginIdentifiers';

export type NextStep = 'challenge' | 'changePassword' | 'forgotPassword';

/** The next step after a refused sign-in; undefined when the person can simply try again. */
export function getNextStep(failure: unknown, login: string): NextStep | undefined {
  if (!(failure instanceof ApiFailure)) return undefined;
  const { status, fields } = failure;
  if (status === 409 && fields.policies?.is_google_captcha_enabled) return 'challenge';
  if (status === 403 && normalizeSaudiPhone(login) === null) return 'changePassword';
  if (fields.policies?.attempts === 0) return 'forgotPassword';
  return undefined;
}
