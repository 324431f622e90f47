import { Misuse } from './Refusal.ts';
import { Words } from './words.ts';

/** What a control call may change of a record: any part of it, texts of two languages as {en, ar}. */
export type Amendment<Value> = Value extends Words
  ? { en?: string; ar?: string } | string
  : Value extends readonly unknown[]
    ? Value
    : Value extends object
      ? { [Key in keyof Value]?: Amendment<Value[Key]> }
      : Value;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Applies changes to a record, and refuses names that the record doesn't have. */
export function amend(record: object, changes: unknown, where: string) {
  if (!isRecord(changes)) throw new Misuse(`${where} must be an object`);
  const target = record as Record<string, unknown>;
  for (const [name, value] of Object.entries(changes)) {
    if (!Object.hasOwn(target, name)) {
      throw new Misuse(`${where} has no "${name}"; it has ${Object.keys(target).join(', ')}`);
    }
    const old = target[name];
    if (old instanceof Words) {
      const text = isRecord(value) ? { ...old, ...value } : { en: value, ar: value };
      target[name] = new Words(String(text.en), String(text.ar));
    } else if (isRecord(old) && isRecord(value)) {
      amend(old, value, `${where}.${name}`);
    } else {
      target[name] = value;
    }
  }
}
