/** Each language has its own name for itself, for users who can't read the current one. */
export const LANGUAGES = [
  { code: 'en', label: 'English' },
  { code: 'ar', label: 'عربي' },
] as const;
