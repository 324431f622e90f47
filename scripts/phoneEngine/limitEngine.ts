/**
 * Makes an engine as poor as the phone's: takes away what that lacks, listed by owner as in
 * `e2e/phone/engineLacks.json`, and refuses the texts that it reads as no date or a wrong one. Pages get
 * this function as a text, so it uses nothing from outside itself.
 */
export function limitEngine(lacks: Readonly<Record<string, readonly string[]>>): void {
  for (const [path, names] of Object.entries(lacks)) {
    const owner = path
      .split('.')
      .reduce<object | undefined>((at, name) => at && Reflect.get(at, name), globalThis);
    for (const name of names) if (owner) Reflect.deleteProperty(owner, name);
  }

  const iso = /^[+-]?\d{4,6}(-\d\d?){0,2}([T ]\d\d?:\d\d?(:\d\d?(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;
  /** As `toString` and `toUTCString` write them. */
  const withWeekday =
    /^[A-Z][a-z]{2,},? (\d\d? [A-Z][a-z]{2,}|[A-Z][a-z]{2,} \d\d?) \d{4}( \d\d?:\d\d?:\d\d?( .*)?)?$/;
  const isRead = (text: unknown) =>
    typeof text !== 'string' || iso.test(text) || withWeekday.test(text);

  const RichDate = Date;
  const parse = RichDate.parse;
  RichDate.parse = (text) => (isRead(text) ? parse(text) : Number.NaN);
  globalThis.Date = new Proxy(RichDate, {
    construct: (target, values, made) =>
      Reflect.construct(
        target,
        values.length === 1 && !isRead(values[0]) ? [Number.NaN] : values,
        made === globalThis.Date ? target : made,
      ),
  });
  RichDate.prototype.constructor = globalThis.Date;
}
