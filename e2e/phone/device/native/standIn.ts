export type Members = Record<string, unknown>;

/** What React looks at to learn what something is. */
const NOT_FUNCTIONS = /^(then|toJSON|\$\$|@@)/;

/** A native module whose further functions do nothing and answer nothing. */
export const standIn = (members: Members = {}): Members =>
  new Proxy(members, {
    get: (target, name) =>
      name in target || typeof name !== 'string' || NOT_FUNCTIONS.test(name)
        ? Reflect.get(target, name)
        : () => undefined,
  });

/** Constants of a module that names them in its own way. */
export const constants = (values: Members) => ({ getConstants: () => values });

export const answer =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value);
