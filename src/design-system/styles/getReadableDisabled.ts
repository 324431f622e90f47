import type { BaseTokens } from '../tokens/types';

/**
 * For labels and marks of what is switched off: the components' own colours stand out from their
 * ground by 1.3 to 1, and a form's button looks like a hole until the form is filled in.
 */
export const getReadableDisabled = ({ colors }: BaseTokens) => ({
  color: colors.sys.text.tertiary,
});
