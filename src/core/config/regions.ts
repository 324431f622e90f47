import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import type { ClientEnv } from '../storage/Storage';
import { BuildConfig, IS_PROD_MODE } from './BuildConfig';
import { getBaseUrl } from './developerEnvironment';

export type EnvironmentEntry = { NAME: ClientEnv; BASE_URL: string };

/** The regions that may host a company, in the order in which they are tried. */
export const getEnvironments = (): readonly [EnvironmentEntry, EnvironmentEntry] => [
  { NAME: 'aws', BASE_URL: IS_PROD_MODE ? BuildConfig.BASE_URL : getBaseUrl() },
  { NAME: 'oci', BASE_URL: BuildConfig.OCI_BASE_URL },
];

export const getIsOci = () => getStorage().clientEnv === 'oci';
export const getIsAws = () => !getIsOci();

/** The API address of the region that hosts the company. */
export function getBasUrl(): string {
  const [aws, oci] = getEnvironments();
  return (getIsOci() ? oci : aws).BASE_URL;
}

/** The spend service's address in the company's region. */
export function getSpendUrl(): string {
  if (getIsAws()) return BuildConfig.SPEND_URL;
  const address = BuildConfig.SPEND_GCP_URL.trim();
  if (/^https?:\/\//i.test(address)) return address;
  jLogger.error(
    new Error('SPEND_GCP_URL is missing or invalid'),
    'Falling back to SPEND_URL for OCI Spend requests',
  );
  return BuildConfig.SPEND_URL;
}
