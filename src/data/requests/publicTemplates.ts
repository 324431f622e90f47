/*
 * Loads the company's lists and caches them for twenty minutes unless the caller sets another
 * time. `fetchPublicTemplates` returns the answer as it came, while the query unwraps `data` and
 * removes nulls, so only users of the hook get the lists in that form.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet } from '@/core/http/handleApi';
import { TWENTY_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { withoutNulls } from '@/utils/collections';

type Choice = { id: number; name_i18n?: string };

/** Lists that the company maintains. `params` select those that are loaded. */
export type PublicTemplates = {
  request_type?: Choice[];
  location?: { id: number; address_en?: string; address_ar?: string; address_i18n?: string }[];
  area?: Choice[];
  business_unit?: Choice[];
  department?: Choice[];
  employment_type?: Choice[];
};

export const fetchPublicTemplates = ({ params }: { params: QueryParams }) =>
  apiGet<{ data?: PublicTemplates }>('/public_templates', params);

/**
 * `settings` is spread last, so a caller's `staleTime` replaces the default.
 */
export const usePublicTemplatesQuery = (
  options: { params: QueryParams },
  settings: { enabled?: boolean; staleTime?: number } = {},
) =>
  useQuery({
    queryKey: QueryKeys.publicTemplate(options),
    queryFn: async () => {
      const { data } = await fetchPublicTemplates(options);
      // A query function must not resolve to undefined, so a missing `data` becomes an empty
      // object.
      return withoutNulls(data ?? {});
    },
    staleTime: TWENTY_MINUTES,
    ...settings,
  });
