/**
 * The common colours and shapes of all illustrations. They are SVG texts in the code, so that they
 * show at once, even offline.
 */
export const INK = '#101014';
export const PAPER = '#ffffff';
export const GROUND = '#f3f3f8';
export const SHADE = '#dddde7';
export const SUN = '#fcb222';
export const SUNLIGHT = '#fee8bd';
export const LEAF = '#6be9a6';

export const illustration = (width: number, height: number, shapes: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" stroke="${INK}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;

/** A four-pointed star with its centre at `x`, `y`. */
export const sparkle = (x: number, y: number, size: number, color = SUN): string =>
  `<path d="M${x} ${y - size}q0 ${size} ${size} ${size}q${-size} 0 ${-size} ${size}q0 ${-size} ${-size} ${-size}q${size} 0 ${size} ${-size}z" fill="${color}" stroke="none"/>`;

export const dot = (x: number, y: number, radius: number, color = SHADE): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" stroke="none"/>`;

/** A line that stands for a line of text. */
export const writing = (x: number, y: number, width: number, color = SHADE): string =>
  `<path d="M${x} ${y}h${width}" stroke="${color}" stroke-width="5"/>`;
