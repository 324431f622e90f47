import { StyleSheet, View } from 'react-native';
import { BuildConfig } from '@/core/config/BuildConfig';
import { WebFrame } from '@/platform/webFrame';

const VIDEO = '/static-files-main/assets/kelvo/videos/earned-salary-intro.mp4';

/** A web page with the browser's own video player, which is used on the phone as well. */
const getPlayer = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body{margin:0;background:#101828}video{width:100vw;height:100vh;object-fit:cover}</style>
<video controls playsinline preload="metadata" src="${encodeURI(address)}"></video>`;

export const IntroVideo = ({ title }: { title: string }) => (
  <View style={styles.frame}>
    <WebFrame title={title} html={getPlayer(BuildConfig.STATIC_FILES_URL + VIDEO)} />
  </View>
);

const styles = StyleSheet.create({
  frame: { aspectRatio: 16 / 10, borderRadius: 16, overflow: 'hidden' },
});
