export type Members = Record<string, unknown>;

/** React and `await` read these members to find out what a value is, so they must not exist. */
const NOT_FUNCTIONS = /^(then|toJSON|\$\$|@@)/;

/** Creates a native module. Functions that aren't among `members` do nothing. */
export const standIn = (members: Members = {}): Members =>
  new Proxy(members, {
    get: (target, name) =>
      name in target || typeof name !== 'string' || NOT_FUNCTIONS.test(name)
        ? Reflect.get(target, name)
        : () => undefined,
  });

/** Members of a module that returns its constants from `getConstants`. */
export const constants = (values: Members) => ({ getConstants: () => values });

export const answer =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value);
