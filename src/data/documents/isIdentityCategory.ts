const OTHERS = ['address', 'other'];

/**
 * Whether a request is about a paper that says who somebody is. A company may know more of them than ID
 * and passport.
 */
export const isIdentityCategory = (category: string | null | undefined): boolean =>
  Boolean(category) && !OTHERS.includes(category ?? '');
