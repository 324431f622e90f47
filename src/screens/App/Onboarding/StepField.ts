/** The kind of a field decides on its input and its validation. */
export type FieldKind =
  | 'text'
  /** For example the number of a document: letters and digits, which are sent as Western digits. */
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

/** A field of a step, ready to be rendered. */
export type StepField = {
  name: string;
  kind: FieldKind;
  label: string;
  placeholder?: string;
  isRequired: boolean;
  options?: readonly { value: string; label: string }[];
  /** For a phone number: the calling code of the company's country. */
  callingCode?: string;
  /** A file was attached, but the device had no room to store it. */
  isLost?: boolean;
  /** Required as soon as the field with this name has files. */
  wantedWith?: string;
};

/** The calling code of a phone number is a field of its own. */
export const CALLING_CODE = 'country_phone_code';
