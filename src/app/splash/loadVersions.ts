import { isCancelledError } from '@tanstack/react-query';
import { getConfigValue, getHasRemoteValues } from '@/core/config/remoteConfig';
import { getIsHuawei } from '@/core/device/getIsHuawei';
import { apiGet } from '@/core/http/handleApi';
import { jLogger } from '@/core/logging/jLogger';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';

/** The newest version in the store, and the oldest that the service still supports. */
export type Versions = { store: string; minimum: string };

type VersionsAnswer = {
  data?: Record<`${'android' | 'huawei'}_${'store' | 'min'}_version`, string | undefined>;
};

export function readRemoteVersions(): Versions {
  const store = getIsHuawei() ? 'huawei' : 'android';
  return {
    store: getConfigValue(`${store}_store_version`),
    minimum: getConfigValue(`${store}_min_version`),
  };
}

async function askService(): Promise<Versions | undefined> {
  const { data } = await queryClient.fetchQuery({
    queryKey: QueryKeys.forceUpdate.version(),
    queryFn: () => apiGet<VersionsAnswer>('/min_react_version'),
    staleTime: ALWAYS_STALE,
    gcTime: 0,
    retry: 3,
    retryDelay: 1000,
  });
  if (!data) return undefined;
  const store = getIsHuawei() ? 'huawei' : 'android';
  return {
    store: data[`${store}_store_version`] ?? '',
    minimum: data[`${store}_min_version`] ?? '',
  };
}

/**
 * Reads the versions from the remote settings, or else from the service. Undefined if both fail.
 */
export async function loadVersions(): Promise<Versions | undefined> {
  if (getHasRemoteValues()) return readRemoteVersions();
  try {
    return await askService();
  } catch (failure) {
    // Without a session, the start clears the query cache, which cancels running requests.
    if (isCancelledError(failure)) return loadVersions();
    jLogger.error(failure, 'No version to compare with');
    return undefined;
  }
}
