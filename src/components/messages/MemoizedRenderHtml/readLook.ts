/** The text styles that are taken over from the author's HTML. */
export type Look = Emphasis & { color?: string; fontSize?: number };
/**
 * A missing mark leaves the inherited one in place, while an explicit `false` replaces it, since
 * `readHtml` spreads these over the outer marks.
 */
type Emphasis = {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
};
export type Alignment = 'left' | 'center' | 'right';

/**
 * A name that isn't listed gives no colour, so the text keeps the inherited one.
 */
const NAMES: Partial<Record<string, string>> = {
  black: '#000000',
  blue: '#0000ff',
  brown: '#a52a2a',
  crimson: '#dc143c',
  darkblue: '#00008b',
  darkgreen: '#006400',
  darkorange: '#ff8c00',
  darkred: '#8b0000',
  gray: '#808080',
  green: '#008000',
  grey: '#808080',
  indigo: '#4b0082',
  maroon: '#800000',
  navy: '#000080',
  olive: '#808000',
  orangered: '#ff4500',
  purple: '#800080',
  red: '#ff0000',
  teal: '#008080',
};

/** Text of a higher luminance was written for a dark background, which the client doesn't show. */
const TOO_LIGHT = 0.3;

/**
 * Turns an sRGB channel from 0–255 into linear light from 0 to 1, which the luminance weights
 * need: 128 gives about 0.22, not 0.5.
 */
const toLinear = (part: number) => {
  const share = part / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
};

function readColor(text = ''): string | undefined {
  const color = NAMES[text.trim().toLowerCase()] ?? text.trim();
  const hex = color.match(
    /^#(?:([\da-f])([\da-f])([\da-f])|([\da-f]{2})([\da-f]{2})([\da-f]{2}))$/i,
  );
  // The pattern ends after the third number, so an alpha value is ignored.
  const rgb = color.match(/^rgba?\(\s*(\d{1,3})[\s,]+(\d{1,3})[\s,]+(\d{1,3})/i);
  // Three of the six groups stay empty and drop out. `padStart` doubles a single digit, "C" to
  // "CC", and leaves pairs as they are.
  const parts = hex
    ? hex.slice(1).flatMap((part) => (part ? Number.parseInt(part.padStart(2, part), 16) : []))
    : (rgb?.slice(1).map(Number) ?? []);
  const [red, green, blue] = parts;
  if (red === undefined || green === undefined || blue === undefined) return undefined;
  const light = 0.2126 * toLinear(red) + 0.7152 * toLinear(green) + 0.0722 * toLinear(blue);
  return light > TOO_LIGHT ? undefined : `rgb(${red}, ${green}, ${blue})`;
}

/**
 * `em`, `rem` and `%` refer to a fixed 16, not to the surrounding text: 1.5em and 150% both give
 * 24.
 */
const UNITS: Partial<Record<string, number>> = { px: 1, pt: 4 / 3, em: 16, rem: 16, '%': 0.16 };
const SIZES = { smallest: 11, largest: 28 };

function readSize(text = ''): number | undefined {
  const [, number, unit = ''] = text.trim().match(/^([\d.]+)(px|pt|r?em|%)$/i) ?? [];
  const size = Number(number) * (UNITS[unit.toLowerCase()] ?? Number.NaN);
  // Catches NaN from unreadable text as well as zero, which would otherwise be raised to the
  // smallest size.
  if (!size) return undefined;
  return Math.round(Math.min(SIZES.largest, Math.max(SIZES.smallest, size)));
}

const isAlignment = (text: string | undefined): text is Alignment =>
  text === 'left' || text === 'center' || text === 'right';

type Attributes = Partial<Record<string, string>>;

const readStyles = (style = ''): Attributes =>
  Object.fromEntries(
    style.split(';').map((rule) => {
      // The value is joined again because it may contain colons itself. If a property is repeated,
      // the last one counts.
      const [name = '', ...value] = rule.split(':');
      return [name.trim().toLowerCase(), value.join(':').replace('!important', '').trim()];
    }),
  );

/** Editors write these styles instead of `<b>`, `<i>`, `<u>` and `<s>`, or to cancel `<b>`. */
function readEmphasis(styles: Attributes): Emphasis {
  const { 'font-weight': weight = '', 'font-style': slope = '' } = styles;
  // A missing property becomes the word "undefined" here, which contains neither of the names
  // searched for.
  const lines = `${styles['text-decoration']} ${styles['text-decoration-line']}`;
  // Other weights, such as `inherit`, set nothing.
  return {
    ...(/^(?:bold|[6-9]00)/.test(weight) && { isBold: true }),
    ...(/^(?:normal|[1-5]00)/.test(weight) && { isBold: false }),
    ...(slope === 'italic' && { isItalic: true }),
    ...(lines.includes('underline') && { isUnderlined: true }),
    ...(lines.includes('line-through') && { isStruck: true }),
  };
}

/** The width of an image in the author's HTML: in points, or in percent of the text's width. */
export function readWidth({ style, width }: Attributes): number | `${number}%` | undefined {
  const wished = readStyles(style).width ?? width?.trim();
  const [, number, unit] = wished?.match(/^([\d.]+)(px|%)?$/i) ?? [];
  const size = Number(number);
  if (!size) return undefined;
  return unit === '%' ? `${size}%` : size;
}

/**
 * Reads emphasis, colour, font size and alignment from an element's attributes and ignores all
 * other styles.
 */
export function readLook({ style, color, align }: Attributes): {
  look: Look;
  align?: Alignment;
} {
  const styles = readStyles(style);
  const found = {
    color: readColor(styles.color ?? color),
    fontSize: readSize(styles['font-size']),
  };
  const alignment = (styles['text-align'] ?? align)?.toLowerCase();
  // Styles that weren't found are left out instead of being set to undefined, because an undefined
  // key would erase the inherited colour or size when spread. Other alignments, such as `justify`,
  // are left out too, and the outer one stays.
  return {
    look: {
      ...readEmphasis(styles),
      ...(found.color && { color: found.color }),
      ...(found.fontSize && { fontSize: found.fontSize }),
    },
    ...(isAlignment(alignment) && { align: alignment }),
  };
}
