import { getSpendUrl } from '@/core/config/regions';
import type { QueryParams } from '@/core/http/encodeQuery';
import { handleApi } from '@/core/http/handleApi';
import type { HttpMethod } from '@/core/http/send';

export type SpendAnswer<Data = unknown> = { data?: Data; message?: string };

/** Calls the spend service, which has an address of its own: `/v1/expense_reports`. */
export const callSpend = <Data = unknown>(
  method: HttpMethod,
  path: `/v${number}/${string}`,
  more: { params?: QueryParams; data?: unknown } = {},
) =>
  handleApi<SpendAnswer<Data>>({
    baseURL: getSpendUrl(),
    url: `/spend_management${path}`,
    method,
    ...more,
  });
