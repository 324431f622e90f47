const { withAndroidManifest } = require('expo/config-plugins');

/**
 * Since Android 11 an app sees only those other apps that its manifest names. The client checks for
 * these two.
 */
const PACKAGES = ['com.google.android.gms', 'com.huawei.hwid'];

module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    manifest.queries ??= [];
    manifest.queries.push({ package: PACKAGES.map((name) => ({ $: { 'android:name': name } })) });
    return result;
  });
