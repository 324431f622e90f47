import { getSpendUrl } from '@/core/config/regions';
import type { QueryParams } from '@/core/http/encodeQuery';
import { handleApi } from '@/core/http/handleApi';
import type { HttpMethod } from '@/core/http/send';
import { withoutNulls } from '@/utils/collections';

export type SpendAnswer<Data = unknown> = { data?: Data; message?: string };

/** Calls the spend service, which has an address of its own: `/v1/expense_reports`. */
export const callSpend = async <Data = unknown>(
  method: HttpMethod,
  path: `/v${number}/${string}`,
  more: { params?: QueryParams; data?: unknown; isUnasked?: boolean } = {},
) =>
  withoutNulls(
    await handleApi<SpendAnswer<Data>>({
      baseURL: getSpendUrl(),
      url: `/spend_management${path}`,
      method,
      ...more,
    }),
  );
