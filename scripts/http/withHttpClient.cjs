const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { CodeGenerator, withDangerousMod, withMainApplication } = require('expo/config-plugins');

/**
 * Copies `HttpClient.kt` from this folder into the Android project and calls it at the app's start,
 * before any request.
 */
module.exports = (config) => {
  const withSource = withDangerousMod(config, [
    'android',
    (result) => {
      const folder = join('app/src/main/java', ...result.android.package.split('.'));
      const target = join(result.modRequest.platformProjectRoot, folder, 'HttpClient.kt');
      copyFileSync(join(__dirname, 'HttpClient.kt'), target);
      return result;
    },
  ]);
  return withMainApplication(withSource, (result) => {
    result.modResults.contents = CodeGenerator.mergeContents({
      src: result.modResults.contents,
      tag: 'http-client',
      newSrc: '    setUpHttpClient()',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '    //',
    }).contents;
    return result;
  });
};
