const TAG = '</?(?:svg|g|path|circle|ellipse|rect|line|polyline|polygon)';
/**
 * Excludes attributes that could run scripts, load something or be targeted by the page's styles.
 */
const ATTRIBUTE = '\\s+(?!on|id=|class=|style=|href=)[a-z][\\w-]*="[^"&<>]*"';
const PLAIN = new RegExp(`^(?:\\s*${TAG}(?:${ATTRIBUTE})*\\s*/?>)+\\s*$`, 'i');

/**
 * Returns an SVG document as markup that fills its container; undefined if it holds anything but
 * shapes.
 */
export function getPlainDrawing(xml: string): string | undefined {
  if (!PLAIN.test(xml) || !/^\s*<svg\s[^>]*viewBox=/.test(xml) || /url\(/i.test(xml)) return;
  return xml.replace(
    /<svg\b[^>]*/,
    (root) =>
      `${root.replace(/\s(?:width|height)="[^"]*"/g, '')} width="100%" height="100%" display="block" aria-hidden="true"`,
  );
}
