/**
 * Limits a JavaScript engine to what the phone's can do. Removes the functions that it lacks, which
 * `e2e/phone/engineLacks.json` lists by owner, and rejects date strings that it would not parse, or
 * parse wrongly. Pages get this function as source text, so it must not use anything from outside
 * itself.
 */
export function limitEngine(lacks: Readonly<Record<string, readonly string[]>>): void {
  for (const [path, names] of Object.entries(lacks)) {
    const owner = path
      .split('.')
      .reduce<object | undefined>((at, name) => at && Reflect.get(at, name), globalThis);
    for (const name of names) if (owner) Reflect.deleteProperty(owner, name);
  }

  const iso = /^[+-]?\d{4,6}(-\d\d?){0,2}([T ]\d\d?:\d\d?(:\d\d?(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;
  /** The formats of `toString` and `toUTCString`. */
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
