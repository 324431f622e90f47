/*
 * Checks the conversion of two shadow layers that differ only in the notation of their colour.
 */
import { expect, it } from 'vitest';
import { getShadowFromTokens } from './getShadowFromTokens';

it('every layer of a shadow is kept in order, with its colour converted for views', () => {
  const layer = { type: 'dropShadow', x: 1, y: -8, blur: 25, spread: 2 } as const;
  const view = { offsetX: 1, offsetY: -8, blurRadius: 25, spreadDistance: 2 };
  // `b4`, `23` and `18` are 180, 35 and 24 in decimal. The eight-digit colour has to come out
  // unchanged.
  expect(
    getShadowFromTokens([
      { ...layer, color: 'rgba(#b42318,0.16)' },
      { ...layer, color: '#00000026' },
    ]),
  ).toEqual({
    boxShadow: [
      { ...view, color: 'rgba(180, 35, 24, 0.16)' },
      { ...view, color: '#00000026' },
    ],
  });
});
