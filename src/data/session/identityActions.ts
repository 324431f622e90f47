import { createAction } from '@reduxjs/toolkit';
import { BuildConfig } from '@/core/config/BuildConfig';
import { createAppThunk } from '@/core/store/createAppThunk';
import { identity } from '@/platform/identity';
import { enter, postSession } from './signInActions';

/** The person closed the provider's page. This is not reported as an error. */
export class SignInCancelled extends Error {}

/**
 * Dispatched once the person has chosen an account, because progress is shown only from then on.
 */
export const signInWithGoogleLoading = createAction('authUser/signInWithGoogle/loading');

const postIdentity = (provider: string, slug: string, token: string) =>
  postSession({
    url: `/sessions/auth/${provider}`,
    slug,
    data: { token, provider, slug, type: 'android' },
  });

export const signInWithMicrosoft = createAppThunk(
  'authUser/signInWithMicrosoft',
  async ({ slug }: { slug: string }, { dispatch }) => {
    const clientId = BuildConfig.AZURE_AUTH_CLIENT_ID;
    const result = await identity.signInWithMicrosoft({ clientId });
    if (result === 'cancelled') throw new SignInCancelled();
    return enter(
      await postIdentity('azure_activedirectory_v2', slug, result.token),
      slug,
      dispatch,
    );
  },
);

export const signInWithGoogle = createAppThunk(
  'authUser/signInWithGoogle',
  async ({ slug }: { slug: string }, { dispatch }) => {
    try {
      const clientId = BuildConfig.GOOGLE_SIGNIN_CLIENT;
      const result = await identity.signInWithGoogle({ clientId });
      if (result === 'cancelled') throw new SignInCancelled();
      dispatch(signInWithGoogleLoading());
      return await enter(await postIdentity('google_oauth2', slug, result.token), slug, dispatch);
    } catch (failure) {
      // Otherwise the next attempt would take the refused account again without asking.
      await identity.signOutOfGoogle().catch(() => undefined);
      throw failure;
    }
  },
);
