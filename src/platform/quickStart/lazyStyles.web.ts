import { StyleSheet } from 'react-native';

/**
 * In a browser, `StyleSheet.create` writes a CSS rule for each property of each style. That took a
 * seventh of the time to the first screen, which uses only few of the styles. So each style is
 * created when it is first read.
 */
const create = StyleSheet.create as (styles: Record<string, unknown>) => Record<string, unknown>;

function createLazily(styles: Record<string, unknown>) {
  const table: Record<string, unknown> = {};
  for (const name of Object.keys(styles)) {
    Object.defineProperty(table, name, {
      configurable: true,
      enumerable: true,
      get: () => {
        const value = create({ [name]: styles[name] })[name];
        Object.defineProperty(table, name, { value, enumerable: true });
        return value;
      },
    });
  }
  return table;
}

Object.assign(StyleSheet, { create: createLazily });
