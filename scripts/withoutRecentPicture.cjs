const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * Hides the last screen in the system's list of recent apps. It may be a payslip, and the list shows
 * it even when the client is locked. Works from Android 13 on.
 */
module.exports = (config) =>
  withMainActivity(config, (result) => {
    result.modResults.contents = CodeGenerator.mergeContents({
      src: result.modResults.contents,
      tag: 'without-recent-picture',
      newSrc: [
        '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {',
        '      setRecentsScreenshotEnabled(false)',
        '    }',
      ].join('\n'),
      anchor: /super\.onCreate\(/,
      offset: 1,
      comment: '    //',
    }).contents;
    return result;
  });
