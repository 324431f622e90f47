/*
 * Signs a person in with a Microsoft or Google account. The platform's dialog yields a token,
 * which `enterWith` hands to `enter` together with the company's slug. Both thunks run inside
 * `runAttempt`, so a newer attempt or leaving the screen aborts the signal passed along. A
 * cancelled dialog ends the attempt with `GivenUp`.
 */
import { createAction } from '@reduxjs/toolkit';
import { BuildConfig } from '@/core/config/BuildConfig';
import { GivenUp } from '@/core/http/ApiFailure';
import { createAppThunk } from '@/core/store/createAppThunk';
import { identity } from '@/platform/identity';
import { runAttempt } from './attempts';
import { type Attempt, enter } from './signInActions';

/**
 * Dispatched once the person has chosen an account, because progress is shown only from then on.
 */
export const signInWithGoogleLoading = createAction('authUser/signInWithGoogle/loading');

/**
 * The provider's name goes into both the path and the body.
 */
const enterWith = (provider: string, slug: string, token: string, attempt: Attempt) =>
  enter(
    {
      url: `/sessions/auth/${provider}`,
      slug,
      data: { token, provider, slug, type: 'android' },
    },
    attempt,
  );

export const signInWithMicrosoft = createAppThunk(
  'authUser/signInWithMicrosoft',
  ({ slug }: { slug: string }, { dispatch }) =>
    runAttempt(async (signal) => {
      const clientId = BuildConfig.AZURE_AUTH_CLIENT_ID;
      const result = await identity.signInWithMicrosoft({ clientId });
      if (result === 'cancelled') throw new GivenUp();
      return enterWith('azure_activedirectory_v2', slug, result.token, { dispatch, signal });
    }),
);

export const signInWithGoogle = createAppThunk(
  'authUser/signInWithGoogle',
  ({ slug }: { slug: string }, { dispatch }) =>
    runAttempt(async (signal) => {
      try {
        const clientId = BuildConfig.GOOGLE_SIGNIN_CLIENT;
        const result = await identity.signInWithGoogle({ clientId });
        // Thrown inside the `try`, so a cancelled dialog also leads to the sign-out from Google
        // below.
        if (result === 'cancelled') throw new GivenUp();
        dispatch(signInWithGoogleLoading());
        // Without `await`, a rejection of `enterWith` would bypass the `catch`, and Google would
        // keep the refused account.
        return await enterWith('google_oauth2', slug, result.token, { dispatch, signal });
      } catch (failure) {
        // Otherwise the next attempt would take the refused account again without asking.
        await identity.signOutOfGoogle().catch(() => undefined);
        throw failure;
      }
    }),
);
