type Missing = null | undefined;
type Empty = Missing | '' | 0 | false;

/** The part, unless it is absent; 0 and the empty text count as given. */
export const whenGiven = <Part>(part: Part | Missing): [] | [Part] =>
  part === null || part === undefined ? [] : [part];

/** The part, unless it is absent, zero, false or the empty text. */
export const whenNotEmpty = <Part>(part: Part | Empty): [] | [Part] => (part ? [part as Part] : []);
