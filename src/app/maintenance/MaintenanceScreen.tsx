/*
 * Renders the notice that stands in for the client during maintenance, and polls for the end of
 * it. Each poll fetches the remote settings and updates the useMaintenance store.
 * AppSafetyProvider reads that store and puts the client back, which unmounts this screen and ends
 * the polling.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appMark } from '@/design-system/images/illustrations/appMark';
import { Picture } from '@/design-system/images/Picture';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { appState } from '@/platform/appState';
import { lifecycle } from '@/platform/lifecycle';
import { dedupedInitTranslations } from '../launch/bootstrap';
import { askForMaintenance } from './maintenance';

const A_MINUTE = 60_000;

/** Checks regularly whether the maintenance is over, because nothing else runs meanwhile. */
function useEndOfMaintenance() {
  useEffect(() => {
    void askForMaintenance();
    const timer = setInterval(askForMaintenance, A_MINUTE);
    const stop = appState.subscribe((status) => {
      // Asks at once on return to the foreground, instead of leaving the person to wait up to a
      // minute for the next tick.
      if (status === 'active') void askForMaintenance();
    });
    // Without this, the polling would go on after the client is back.
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);
}

export function MaintenanceScreen() {
  const { t } = useTranslation();
  const [areTextsReady, setAreTextsReady] = useState(false);
  const { themedStyles } = useBaseThemedStyles('MaintenanceScreen', ({ colors }) =>
    StyleSheet.create({
      screen: { backgroundColor: colors.sys.bg.page, paddingHorizontal: 20, gap: 12 },
      mark: { marginBottom: 12 },
      description: { maxWidth: 320 },
    }),
  );
  useEndOfMaintenance();
  useEffect(() => {
    // Doesn't wait for the texts, so until they are ready only the page's background is visible.
    void lifecycle.hideBootSplash();
    const showTexts = () => setAreTextsReady(true);
    // Passed for success and failure alike, because a failed initialization would otherwise leave
    // the screen blank for good.
    dedupedInitTranslations().then(showTexts, showTexts);
  }, []);

  return (
    <View style={[layoutSharedStyles.flex, layoutSharedStyles.center, themedStyles.screen]}>
      {areTextsReady && (
        <>
          <Picture source={appMark} size={72} style={themedStyles.mark} />
          <Typography variant="headlineSmall" align="center">
            {t('maintenance_mode_title')}
          </Typography>
          <Typography appearance="secondary" align="center" style={themedStyles.description}>
            {t('maintenance_mode_description')}
          </Typography>
        </>
      )}
    </View>
  );
}
