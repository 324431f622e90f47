/**
 * One sign of the Phosphor family (phosphoricons.com, MIT) as an SVG document in the colour of its
 * place. To add one, copy the `d` of its file; a second path is the shaded part of its duotone form.
 */
export const glyph = (outline: string, shade?: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 256 256" fill="currentColor">${
    shade ? `<path opacity=".2" d="${shade}"/>` : ''
  }<path d="${outline}"/></svg>`;

/** For signs whose colour is part of what they say. */
export const inColor = (document: string, color: string): string =>
  document.replaceAll('currentColor', color);
