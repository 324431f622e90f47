/**
 * Builds the keys for the version check and company data; `currencyType` begins with
 * 'organisation', so the prefix 'company' doesn't match it.
 */
export const forceUpdate = {
  all: () => ['forceUpdate'] as const,
  version: () => ['forceUpdate', 'version'] as const,
};

export const company = {
  currencyType: () => ['organisation', 'currencyType'] as const,
  validation: (slug: string) => ['company', slug, 'validation'] as const,
};
