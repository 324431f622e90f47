/*
 * Draws the splash: the company's logo centred on the accent colour, with a spinner that fades in
 * below it once the start takes longer than SPINNER_DELAY. The spinner is mounted from the
 * beginning, transparent and positioned absolutely, so its appearance doesn't move the logo.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { motion } from '@/platform/motion';
import { BrandLogo } from './BrandLogo';

/** In milliseconds. A start that takes less shows no spinner. */
const SPINNER_DELAY = 300;

const fade = motion.getTransition(['opacity'], 600);

export function SplashScreen() {
  const [isSlow, setIsSlow] = useState(false);
  const { themedStyles, tokens } = useBaseThemedStyles('SplashScreen', ({ colors, dimensions }) =>
    StyleSheet.create({
      screen: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.sys.bg.accent,
      },
      logo: { width: 150, height: 54 },
      spinner: { position: 'absolute', top: '100%', alignSelf: 'center', opacity: 0 },
      shown: { opacity: 1 },
      gap: { marginTop: dimensions.sys.spacing[8] },
    }),
  );
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY);
    // A splash that is gone within 300 ms never sets the state.
    return () => clearTimeout(timer);
  }, []);

  // The shown style has to come last in the spinner's array: later styles win, so its opacity of 1
  // replaces the 0.
  return (
    <View style={themedStyles.screen}>
      <View style={themedStyles.logo}>
        <BrandLogo width={150} height={54} />
        <motion.View
          style={[themedStyles.spinner, themedStyles.gap, fade, isSlow && themedStyles.shown]}
        >
          <ActivityIndicator size="large" color={tokens.colors.sys.icon.onAccent} />
        </motion.View>
      </View>
    </View>
  );
}
