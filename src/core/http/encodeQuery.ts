export type QueryParams = Record<string, unknown>;

const encode = (text: string) => encodeURIComponent(text).replaceAll('%20', '+');

/** Brackets in names stay unencoded, as the service expects them. */
const encodeName = (name: string) => encode(name).replaceAll('%5B', '[').replaceAll('%5D', ']');

function* entriesOf(name: string, value: unknown): Generator<[string, string]> {
  if (value === null || value === undefined) return;
  if (Array.isArray(value)) {
    const elementName = name.endsWith('[]') ? name : `${name}[]`;
    for (const element of value) yield* entriesOf(elementName, element);
  } else if (value instanceof Date) {
    yield [name, value.toISOString()];
  } else if (typeof value === 'object') {
    for (const [member, inner] of Object.entries(value)) {
      yield* entriesOf(`${name}[${member}]`, inner);
    }
  } else {
    yield [name, String(value)];
  }
}

/**
 * Encodes lists as `name[]=a&name[]=b` and objects as `name[member]=v`. Null and undefined are left
 * out.
 */
export function encodeQuery(params: QueryParams): string {
  const pairs: string[] = [];
  for (const [name, value] of Object.entries(params)) {
    for (const [key, text] of entriesOf(name, value))
      pairs.push(`${encodeName(key)}=${encode(text)}`);
  }
  return pairs.join('&');
}
