/*
 * Turns one shadow token or a list of them into the `boxShadow` of a view, renaming the fields and
 * rewriting only the colours that need it.
 */
import type { BoxShadowValue } from 'react-native';
import type { ShadowToken } from '../tokens/types';

const HEX_WITH_ALPHA = /^rgba\(#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2}),([\d.]+)\)$/i;

/**
 * Converts colours like `rgba(#101014,0.16)`. Views can't read them, and one such layer would
 * remove the whole shadow.
 */
function getViewColor(color: string): string {
  const [, red, green, blue, alpha] = HEX_WITH_ALPHA.exec(color) ?? [];
  // Without a match all parts are undefined, and the colour is returned as it came, e.g.
  // `#00000026`.
  if (!red || !green || !blue) return color;
  const channels = [red, green, blue].map((channel) => Number.parseInt(channel, 16));
  return `rgba(${channels.join(', ')}, ${alpha})`;
}

const getLayer = (token: ShadowToken): BoxShadowValue => ({
  offsetX: token.x,
  offsetY: token.y,
  color: getViewColor(token.color),
  blurRadius: token.blur,
  spreadDistance: token.spread,
});

export function getShadowFromTokens(tokens: ShadowToken | readonly ShadowToken[]): {
  boxShadow: BoxShadowValue[];
} {
  // Wrapping and then flattening by one level lets a single token and a list take the same path.
  return { boxShadow: [tokens].flat().map(getLayer) };
}
