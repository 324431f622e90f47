/*
 * Shows the given sections on one page below a bar of buttons, one for the language and one for
 * each section. The language follows the layout direction and is read once when the module loads,
 * so switching it means changing the direction and restarting. The providers wrap both the
 * sections and the hosts passed as children, so that toasts, sheets and portals work as they do
 * for the components shown.
 */
import { PortalProvider } from '@gorhom/portal';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ToastViewport } from '@/design-system/Toast/ToastViewport';
import { Typography } from '@/design-system/Typography/Typography';
import { DesignSystemProvider } from '@/design-system/theme/DesignSystemProvider';
import { initI18n } from '@/i18n/i18n';
import { direction } from '@/platform/direction';
import { lifecycle } from '@/platform/lifecycle';

const locale = direction.isRTL ? 'ar' : 'en';
// Started at load, before the first render. `void` marks that nothing here waits for the promise.
void initI18n(locale);

/**
 * The new direction has to be set before the restart, since `locale` is computed from it when the
 * module loads again.
 */
function turn() {
  direction.setRTL(!direction.isRTL);
  direction.restart();
}

type Props = {
  sections: Readonly<Record<string, ComponentType>>;
  /** Rendered above the sections: the hosts of toasts and sheets. */
  children?: ReactNode;
};

function Sections({ sections }: Props) {
  // Undefined until a name is pressed, which shows all sections. After that only the named one
  // stays mounted, and the others lose their state.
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

/** Components on one page, to look at in both languages: see README.md. */
export function Gallery({ sections, children }: Props) {
  // Runs once, after the first render has been committed, so the splash gives way to content.
  // `void` keeps the effect from returning a value, which React would take for a cleanup function.
  useEffect(() => void lifecycle.hideBootSplash(), []);
  // `lang` is passed by a spread because the props of `View` do not declare it.
  return (
    <View style={styles.root} {...{ lang: locale }}>
      <SafeAreaProvider>
        <PortalProvider>
          <DesignSystemProvider company="abc" initialTheme="light" locale={locale}>
            <Sections sections={sections} />
            {children}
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
