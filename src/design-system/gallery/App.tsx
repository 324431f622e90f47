/*
 * Shows the kit's sections on a page, below a bar that filters them by name and switches the
 * language. The filter is plain component state, whereas the language follows from the platform's
 * writing direction, which is read at import. Switching therefore stores the new direction and
 * restarts instead of rendering again.
 */
import { PortalProvider } from '@gorhom/portal';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { direction } from '@/platform/direction';
import { ToastViewport } from '../Toast/ToastViewport';
import { Typography } from '../Typography/Typography';
import { DesignSystemProvider } from '../theme/DesignSystemProvider';
import { sections } from './sections';

/**
 * Fixed for the lifetime of the module. The provider, the `lang` attribute and the label of the
 * switch all use it, so they agree.
 */
const locale = direction.isRTL ? 'ar' : 'en';

/**
 * The direction must be set before the restart, because `locale` is derived from it when the
 * module loads again.
 */
function turn() {
  direction.setRTL(!direction.isRTL);
  direction.restart();
}

function Sections() {
  // While this is `undefined`, the filter lets every section through and all names in the bar are
  // `tertiary`.
  const [shown, setShown] = useState<string>();
  return (
    <>
      <View style={styles.bar}>
        <Pressable accessibilityRole="button" onPress={turn}>
          <Typography variant="labelMedium">{locale === 'ar' ? 'English' : 'العربية'}</Typography>
        </Pressable>
        {Object.keys(sections).map((name) => (
          <Pressable key={name} accessibilityRole="button" onPress={() => setShown(name)}>
            <Typography variant="labelMedium" appearance={shown === name ? 'primary' : 'tertiary'}>
              {name}
            </Typography>
          </Pressable>
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(sections)
          .filter(([name]) => !shown || shown === name)
          .map(([name, Section]) => (
            <View key={name} style={styles.section}>
              <Typography variant="titleLarge">{name}</Typography>
              <Section />
            </View>
          ))}
      </ScrollView>
    </>
  );
}

/** Every component of the kit on one page, to look at in both languages: see README.md. */
export function App() {
  // `lang` is not among the props of `View`; spreading it in avoids the type error that a plain
  // attribute would cause.
  return (
    <View style={styles.root} {...{ lang: locale }}>
      <SafeAreaProvider>
        <PortalProvider>
          <DesignSystemProvider company="abc" initialTheme="light" locale={locale}>
            <Sections />
            <ToastViewport />
          </DesignSystemProvider>
        </PortalProvider>
      </SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#fdfdfb' },
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  page: { padding: 16, gap: 40 },
  section: { gap: 16 },
});
