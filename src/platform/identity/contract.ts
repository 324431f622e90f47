/** `cancelled`: the person closed the provider's page. */
export type IdentityResult = { token: string } | 'cancelled';

export type IdentityPrompts = {
  signInWithMicrosoft: (settings: { clientId: string }) => Promise<IdentityResult>;
  signInWithGoogle: (settings: { clientId: string }) => Promise<IdentityResult>;
  signOutOfGoogle: () => Promise<void>;
  /** The challenge (captcha) that may be part of signing in. */
  solveChallenge: (settings: { siteKey: string; address: string }) => Promise<IdentityResult>;
};
