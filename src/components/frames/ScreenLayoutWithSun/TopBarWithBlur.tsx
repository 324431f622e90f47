import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { FollowScroll, type ScrollOffset } from '@/platform/motion/followScroll';
import { TopBar, type TopBarProps } from '../ScreenLayout/TopBar';

type Props = TopBarProps & { offset: ScrollOffset };

const BLURRED_FROM = 15;
const TINTED_AT = 100;

function getGlassStyle(distance: number) {
  'worklet';
  return { opacity: distance > BLURRED_FROM ? 1 : 0 };
}

function getTintStyle(distance: number) {
  'worklet';
  const share = (distance - BLURRED_FROM) / (TINTED_AT - BLURRED_FROM);
  return { opacity: Math.min(1, Math.max(0, share)) };
}

/** Lies over the content: clear while that rests, frosted as soon as it passes below. */
export function TopBarWithBlur({ offset, ...bar }: Props) {
  return (
    <TopBar
      {...bar}
      backgroundVariant="transparent"
      containerStyle={[styles.bar, bar.containerStyle]}
      contentSiblingElement={
        <FollowScroll offset={offset} getStyle={getGlassStyle} style={StyleSheet.absoluteFill}>
          <BlurView intensity={60} tint="default" style={StyleSheet.absoluteFill} />
          <FollowScroll offset={offset} getStyle={getTintStyle} style={styles.tint} />
        </FollowScroll>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, start: 0, end: 0 },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: appColors.SYS_PAGE_BG },
});
