import { connectivity } from '@/platform/connectivity';

/** Whether there is a connection; null while the device doesn't know. */
export const checkNetworkAvailable = async (): Promise<boolean | null> =>
  (await connectivity.fetch()).isConnected;
