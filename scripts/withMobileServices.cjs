const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 a client sees only the applications that it names, so it names those it asks about. */
const PACKAGES = ['com.google.android.gms', 'com.huawei.hwid'];

module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    manifest.queries ??= [];
    manifest.queries.push({ package: PACKAGES.map((name) => ({ $: { 'android:name': name } })) });
    return result;
  });
