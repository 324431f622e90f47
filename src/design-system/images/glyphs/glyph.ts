/**
 * Makes an SVG document from an icon of the Phosphor family (phosphoricons.com, MIT). It has the
 * colour of the text around it. To add an icon, copy the `d` attribute from its file. A second path
 * is the shaded part of a duotone icon.
 */
export const glyph = (outline: string, shade?: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 256 256" fill="currentColor">${
    shade ? `<path opacity=".2" d="${shade}"/>` : ''
  }<path d="${outline}"/></svg>`;

/** For icons whose colour has a meaning, such as green for "approved". */
export const inColor = (document: string, color: string): string =>
  document.replaceAll('currentColor', color);
