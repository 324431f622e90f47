import { StyleSheet } from 'react-native';

/**
 * In a browser, `StyleSheet.create` writes a CSS rule for each property of each style, and most
 * tables hold far more styles than the first screens use: a seventh of the time to the first screen
 * went into them. So a style is made when it is first read.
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
