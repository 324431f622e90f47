import type { BaseTokens } from '../tokens/types';

/**
 * The colour of labels and icons on disabled controls. The colours in the components' own tokens
 * have a contrast of only 1.3:1, which makes the submit button of an empty form unreadable.
 */
export const getReadableDisabled = ({ colors }: BaseTokens) => ({
  color: colors.sys.text.tertiary,
});
