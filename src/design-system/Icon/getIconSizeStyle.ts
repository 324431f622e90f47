/** Icons are characters of a font. This style gives them a square box. */
export const getIconSizeStyle = (size: number) => ({
  fontSize: size,
  lineHeight: size,
  width: size,
});
