const withFonts = require('expo-font/app.plugin').default;
const faces = require('./faces.json');

/** Builds the faces into the phone's package, so that no text waits for them. Browsers: public/index.html. */
module.exports = (config) =>
  withFonts(config, {
    android: {
      fonts: Object.entries(faces).map(([fontFamily, file]) => ({
        fontFamily,
        fontDefinitions: [{ path: `./src/assets/fonts/${file}.ttf`, weight: 400 }],
      })),
    },
  });
