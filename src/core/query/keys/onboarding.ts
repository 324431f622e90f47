/*
 * Builds the template's key; null and undefined parts give the same entry, because the key is
 * hashed as JSON.
 */
import type { Id } from './KeyParts';

export const onboarding = {
  template: (version?: Id | null, entity?: Id | null) =>
    ['onboarding', 'template', version, entity] as const,
};
