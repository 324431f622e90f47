import { syncAppIcon } from '@/core/company/syncAppIcon';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { type EnvironmentEntry, getEnvironments } from '@/core/config/regions';
import { ApiFailure, GivenUp, isUnsure } from '@/core/http/ApiFailure';
import { api } from '@/core/http/api';
import { handleApi } from '@/core/http/handleApi';
import { send } from '@/core/http/send';
import { getStorage } from '@/core/storage/getStorage';
import { createAppThunk } from '@/core/store/createAppThunk';
import { getAppLocale, t } from '@/i18n/i18n';
import { getErrorMessage } from '@/utils/errorMessages';
import type { CompanyValidation } from './AuthUserState';
import { runAttempt } from './attempts';
import type { CompanyLookupAnswer } from './sessionAnswers';

type ValidationChoice = {
  company_name: string;
  /** The calling form shows the error itself, so no alert is needed. */
  isSaidByCaller?: boolean;
};
type ValidationAnswer = { data?: CompanyValidation };

function chooseRegion({ NAME, BASE_URL }: EnvironmentEntry): void {
  getStorage().clientEnv = NAME;
  api.defaults.baseURL = BASE_URL;
}

/**
 * Picks the failures that explain why nothing was found. When a region hasn't responded, the
 * company or person may exist there, so the errors of the other regions explain nothing.
 */
function getReasons(failures: readonly unknown[]): readonly unknown[] {
  const silent = failures.filter(
    (failure) => isUnsure(failure) || (failure instanceof ApiFailure && failure.isUnsent),
  );
  return silent.length > 0 ? silent : failures;
}

/**
 * Finds the region that hosts a company, by the company's name in web addresses. When all regions
 * have failed, the payload is the text to show, because no single failure stands for them all.
 */
export const validateCompany = createAppThunk(
  'authUser/validateCompany',
  ({ company_name }: ValidationChoice, { rejectWithValue }) =>
    runAttempt(async (signal) => {
      const failures: unknown[] = [];
      const statuses = new Set<number | undefined>();
      for (const region of getEnvironments()) {
        try {
          // Sent without the session's headers, and a refusal here must not end a session.
          const { data: answer } = await send<ValidationAnswer | undefined>({
            url: '/sessions/validate_company',
            method: 'POST',
            baseURL: region.BASE_URL,
            data: { company_name },
            signal,
          });
          if (!answer?.data) {
            statuses.add(undefined);
            continue;
          }
          const slug = answer.data.slug || company_name;
          useCompanyStore.getState().setSlug(slug);
          chooseRegion(region);
          await syncAppIcon(slug);
          const company: CompanyValidation & { slug: string } = {
            ...answer.data,
            slug,
            name: region.NAME,
            base_url: region.BASE_URL,
          };
          return { error: null, success: true, data: company };
        } catch (failure) {
          if (failure instanceof GivenUp) throw failure;
          failures.push(failure);
          statuses.add(failure instanceof ApiFailure ? failure.status : undefined);
        }
      }
      const [status] = statuses.size === 1 ? statuses : [];
      const reason = getErrorMessage(getReasons(failures).at(-1));
      return rejectWithValue(reason || t('something_went_wrong'), { status });
    }),
);

/**
 * The service reports an unknown company in English only. In other languages, the client uses its
 * own text.
 */
export function getCompanyRefusal(refusal: ReturnType<typeof validateCompany.rejected>): string {
  const { payload, meta } = refusal;
  const isUnknown = meta.rejectedWithValue && meta.status === 404;
  if (isUnknown && getAppLocale() !== 'en') return t('label.no_such_company');
  return typeof payload === 'string' ? payload : t('something_went_wrong');
}

export const fetchCompanyValidation = (params: { company_name: string }) =>
  handleApi<ValidationAnswer>({ url: 'sessions/validate_company', method: 'POST', params });

export type CompanyLookup = { email?: string; phone_number?: string; otp_code?: string };

/**
 * The region that found the person in the last lookup. The client switches to it only when a
 * company is chosen.
 */
let lookupRegion: EnvironmentEntry | undefined;

/**
 * Finds the companies in which a person has an account. A code is sent to the region that asked for
 * it.
 */
export const getAssociatedCompaniesUsingEmail = createAppThunk(
  'authUser/getAssociatedCompaniesUsingEmail',
  (lookup: CompanyLookup) =>
    runAttempt(async (signal) => {
      const ask = (baseURL?: string) =>
        handleApi<CompanyLookupAnswer>({
          url: '/company_subdomains',
          method: 'POST',
          data: lookup,
          baseURL,
          isQuestion: true,
          signal,
        });
      if (lookup.otp_code) return ask(lookupRegion?.BASE_URL);

      const failures: unknown[] = [];
      for (const region of getEnvironments()) {
        try {
          const answer = await ask(region.BASE_URL);
          lookupRegion = region;
          return answer;
        } catch (failure) {
          if (failure instanceof GivenUp) throw failure;
          failures.push(failure);
        }
      }
      const reasons = getReasons(failures);
      throw reasons.find((failure) => getErrorMessage(failure)) ?? reasons[0];
    }),
);
