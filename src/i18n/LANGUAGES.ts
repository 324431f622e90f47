/** Each named in itself, for those who can't read the present one. */
export const LANGUAGES = [
  { code: 'en', label: 'English' },
  { code: 'ar', label: 'عربي' },
] as const;
