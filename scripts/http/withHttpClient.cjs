const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { CodeGenerator, withDangerousMod, withMainApplication } = require('expo/config-plugins');

/** `HttpClient.kt` beside this file lies in the Android project, and is called before anything is sent. */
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
