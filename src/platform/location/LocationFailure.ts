/** Why there is no position; the codes are those of browsers. */
export class LocationFailure extends Error {
  static readonly NOT_PERMITTED = 1;
  static readonly UNAVAILABLE = 2;
  static readonly TIMED_OUT = 3;

  readonly code: number;

  constructor(message: string, code: number) {
    super(message);
    this.code = code;
  }
}
