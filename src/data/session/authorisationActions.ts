import { createAppThunk } from '@/core/store/createAppThunk';

/**
 * Dispatched when the service has refused a request. `text` is the service's own message, if there
 * is one.
 */
export const setNotAuthorized = createAppThunk(
  'ErrorHandeling/setNotAuthorized',
  async (text: string | undefined) => text,
);

export const setPasswordExpired = createAppThunk(
  'ErrorHandeling/setPasswordExpired',
  async (text: string | undefined) => text,
);
