import { getSpendUrl } from '@/core/config/regions';
import { type ApiRequestOptions, handleApi } from '@/core/http/handleApi';
import type { HttpMethod } from '@/core/http/send';
import { withoutNulls } from '@/utils/collections';

export type SpendAnswer<Data = unknown> = { data?: Data; message?: string };

/**
 * Sends a request to the spend service, which has a base URL of its own. `path` is, for example,
 * `/v1/expense_reports`.
 */
export const callSpend = async <Data = unknown>(
  method: HttpMethod,
  path: `/v${number}/${string}`,
  more: Pick<ApiRequestOptions, 'params' | 'data' | 'isUnasked' | 'isDeletion'> = {},
) =>
  withoutNulls(
    await handleApi<SpendAnswer<Data>>({
      baseURL: getSpendUrl(),
      url: `/spend_management${path}`,
      method,
      ...more,
    }),
  );
