/*
 * Checks that the lookup ignores case and that an unlisted status falls back to grey.
 */
import { expect, it } from 'vitest';
import { getReqFooterColor } from './getReqFooterColor';

it('gives a request with an unknown status a grey footer', () => {
  expect(getReqFooterColor('Pending').color).toBe('#F79009');
  expect(getReqFooterColor('draft')).toEqual({ color: '#667085', textI18n: 'unknown' });
});
