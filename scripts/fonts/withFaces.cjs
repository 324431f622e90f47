const withFonts = require('expo-font/app.plugin').default;
const faces = require('./faces.json');

/**
 * Adds the fonts to the phone's package, so that they needn't be loaded at runtime. For browsers,
 * see public/index.html.
 */
module.exports = (config) =>
  withFonts(config, {
    android: {
      fonts: Object.entries(faces).map(([fontFamily, file]) => ({
        fontFamily,
        fontDefinitions: [{ path: `./src/assets/fonts/${file}.ttf`, weight: 400 }],
      })),
    },
  });
