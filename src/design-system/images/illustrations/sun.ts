const side = 600;

/** Sunlight that falls into a screen from above. It is faint enough for text on top of it. */
export const sun = `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 ${side} ${side}"><defs><radialGradient id="light"><stop offset="0" stop-color="#ffc46b" stop-opacity=".5"/><stop offset=".3" stop-color="#ffd08a" stop-opacity=".38"/><stop offset=".62" stop-color="#ffe3bf" stop-opacity=".2"/><stop offset="1" stop-color="#fff4e2" stop-opacity="0"/></radialGradient></defs><circle cx="${side / 2}" cy="${side / 2}" r="${side / 2}" fill="url(#light)"/></svg>`;
