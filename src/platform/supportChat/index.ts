import type { SupportChat } from './contract';

const refuse = () => Promise.reject(new Error('The support chat is not available'));

/** The chat needs its vendor's native SDK, which the client doesn't include. */
export const supportChat: SupportChat = {
  start: refuse,
  signIn: refuse,
  signOut: refuse,
  open: refuse,
};
