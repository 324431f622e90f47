/** An icon is a text: a square line as wide as it is high. */
export const getIconSizeStyle = (size: number) => ({
  fontSize: size,
  lineHeight: size,
  width: size,
});
