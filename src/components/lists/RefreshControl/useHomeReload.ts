import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import {
  COMPANY_VALIDATION_PULL_STALE_TIME_MS,
  getCompanyValidationQueryOptions,
} from '@/data/company/companyValidationQuery';
import { getUser } from '@/data/session/getUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

/**
 * Refetches the user, their company and the queries of the home screen. The promise resolves when
 * the company and those queries have settled.
 */
export function useHomeReload(keys: readonly QueryKey[]): () => Promise<void> {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();

  return async () => {
    const { slug } = useCompanyStore.getState();
    void dispatch(getUser({}));
    await Promise.all([
      ...keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })),
      slug &&
        queryClient.prefetchQuery({
          ...getCompanyValidationQueryOptions(slug),
          staleTime: COMPANY_VALIDATION_PULL_STALE_TIME_MS,
        }),
    ]);

    // A section without data shows its own error. For one that still shows old data, the error goes
    // into a toast.
    const failed = keys
      .flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey, type: 'active' }))
      .find(({ state }) => state.status === 'error' && state.data !== undefined);
    if (failed) {
      const title = getErrorMessage(failed.state.error) || t('something_went_wrong').trim();
      Toast.danger({ id: 'home-refresh', description: title });
    }
  };
}
