const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * The system's list of recent apps would show the last screen, such as a payslip, to whoever holds the phone,
 * also where the client itself is locked. Android can leave the picture out since version 13.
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
