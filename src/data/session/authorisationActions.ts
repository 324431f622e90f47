import { createAppThunk } from '@/core/store/createAppThunk';

/** The service refused something; the text, when there is one, is its own. */
export const setNotAuthorized = createAppThunk(
  'ErrorHandeling/setNotAuthorized',
  async (text: string | undefined) => text,
);

export const setPasswordExpired = createAppThunk(
  'ErrorHandeling/setPasswordExpired',
  async (text: string | undefined) => text,
);
