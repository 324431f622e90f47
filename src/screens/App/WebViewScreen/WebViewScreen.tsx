/*
 * Shows web content under a header, with a spinner while it loads and a message if it fails. The
 * outer component reads the route and the inner one holds the state: "loading" turns into "shown"
 * when the load ends, and an error turns either into "failed". Nothing leaves "failed" except
 * mounting a new page.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { WebFrame } from '@/platform/webFrame';
import { isWebAddress } from '@/platform/webFrame/isWebAddress';

/** Shows the given HTML, else the page at the address. */
export default function WebViewScreen({ route }: ScreenProps<'WebViewScreen'>) {
  const { html, url } = route.params ?? {};
  // Another link may open in the same screen. The key resets the loading and error state of the
  // previous page.
  return <WebPage key={url ?? html} html={html} url={url} />;
}

function WebPage({ html, url }: { html?: string; url?: string }) {
  // HTML needs no address, so the address is checked only when there is no HTML. If that check
  // fails too, the page starts as "failed" and the frame is never mounted, so the address isn't
  // loaded.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(
    html || isWebAddress(url) ? 'loading' : 'failed',
  );
  const { theme } = useAppContext();
  const { t } = useTranslation();

  // The frame has to be mounted to load, so the spinner lies over it and lets touches through. A
  // load can also end after an error; the updater then keeps "failed", where a plain "shown" would
  // swap the message for an empty page.
  return (
    <View style={globalStyles.container}>
      <CustomHeader canGoBack underLine={false} />
      <View style={styles.page}>
        {state === 'failed' ? null : (
          <WebFrame
            html={html}
            url={url}
            onLoadEnd={() => setState((now) => (now === 'loading' ? 'shown' : now))}
            onError={() => setState('failed')}
          />
        )}
        {state === 'shown' ? null : (
          <View style={styles.cover} pointerEvents="none">
            {state === 'loading' ? (
              <ActivityIndicator color={appColors.PRIMARY700} />
            ) : (
              <CustomText
                text={t('communcation.system_error')}
                style={[TextStyles(theme).textMedium16Gray700, styles.message]}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  message: { textAlign: 'center', width: '90%' },
});
