const OTHERS = ['address', 'other'];

/**
 * Whether a document request is about an identity document. Companies may have more categories of
 * these than ID and passport.
 */
export const isIdentityCategory = (category: string | null | undefined): boolean =>
  Boolean(category) && !OTHERS.includes(category ?? '');
