import { connectivity } from '@/platform/connectivity';

/** Null while the device doesn't know yet. */
export const checkNetworkAvailable = async (): Promise<boolean | null> =>
  (await connectivity.fetch()).isConnected;
