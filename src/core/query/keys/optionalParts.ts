type Missing = null | undefined;
type Empty = Missing | '' | 0 | false;

/** The part, unless it is null or undefined. 0 and the empty text are kept. */
export const whenGiven = <Part>(part: Part | Missing): [] | [Part] =>
  part === null || part === undefined ? [] : [part];

/** The part, unless it is null, undefined, 0, false or the empty text. */
export const whenNotEmpty = <Part>(part: Part | Empty): [] | [Part] => (part ? [part as Part] : []);
