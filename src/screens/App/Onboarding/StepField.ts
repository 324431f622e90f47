/** How a field is filled in, and with that what it must hold. */
export type FieldKind =
  | 'text'
  /** The number of a document, for example: it may hold letters, but its digits are Western ones. */
  | 'code'
  | 'longText'
  | 'number'
  | 'email'
  | 'phone'
  | 'date'
  | 'hijriDate'
  | 'choice'
  | 'choices'
  | 'nationality'
  | 'photo'
  | 'file'
  | 'files';

/** One input of a step, ready to be drawn. */
export type StepField = {
  name: string;
  kind: FieldKind;
  label: string;
  placeholder?: string;
  isRequired: boolean;
  options?: readonly { value: string; label: string }[];
  /** Of the company's country, for a phone number. */
  callingCode?: string;
  /** It was attached, and the device had no room to keep it. */
  isLost?: boolean;
  /** Wanted as soon as this other field holds files. */
  wantedWith?: string;
};

/** The calling code stands beside the number, in a field of its own. */
export const CALLING_CODE = 'country_phone_code';
