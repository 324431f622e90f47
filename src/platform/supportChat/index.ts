import type { SupportChat } from './contract';

const refuse = () => Promise.reject(new Error('The support chat is not available'));

/** The conversation needs its maker's native parts, which this client does not carry. */
export const supportChat: SupportChat = {
  start: refuse,
  signIn: refuse,
  signOut: refuse,
  open: refuse,
};
