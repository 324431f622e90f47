/*
 * Wraps a DOM row in an object with two live getters, which measure the row at each read and
 * repeat the last visible size while its width is 0.
 */
import type { KeepSize } from './contract';

export const keepSize: KeepSize = (row) => {
  if (!(row instanceof HTMLElement)) return row;
  let size = { clientWidth: 0, clientHeight: 0 };
  const measure = () => {
    const { clientWidth, clientHeight } = row;
    // A row seen at 320 x 48 and then hidden still reports 320 x 48.
    if (clientWidth > 0) size = { clientWidth, clientHeight };
    return size;
  };
  return {
    get clientWidth() {
      return measure().clientWidth;
    },
    get clientHeight() {
      return measure().clientHeight;
    },
  } as typeof row;
};
