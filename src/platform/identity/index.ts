import type { IdentityPrompts, IdentityResult } from './contract';

const refuse = (name: string) => (): Promise<IdentityResult> =>
  Promise.reject(new Error(`${name} is not available`));

/** The providers' prompts need their makers' native parts, which this client does not carry. */
export const identity: IdentityPrompts = {
  signInWithMicrosoft: refuse('Signing in with Microsoft'),
  signInWithGoogle: refuse('Signing in with Google'),
  signOutOfGoogle: async () => undefined,
  solveChallenge: refuse('The sign-in challenge'),
};
