/**
 * Texts of one subject, by key. Plural forms are entries of their own whose key ends in the plural
 * category (`label.count_of_days_other`). A language without a text shows the English one.
 */
export type Dictionary = Record<string, { en?: string; ar?: string }>;
