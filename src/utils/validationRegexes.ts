export const emailRegex = /^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/;

/** A Saudi mobile number without country code and leading zero. */
export const saudiPhonewithoutCodeRegex = /^5\d{8}$/;

/** Holds at least one digit. */
export const MUST_BE_NUMBER__REGEX = /[0-9]/;
