import { startTransition, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeEvents } from './HomeEvents';
import { HomeLeavesSection } from './HomeLeavesSection/HomeLeavesSection';
import { HomeRequestsSection } from './HomeRequestsSection/HomeRequestsSection';

/** Leaves and requests: one's own, or for those who lead a team also the team's. */
export function HomeListsSections() {
  const { t } = useTranslation();
  const { trackEvent } = useAnalytics();
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs ?? false);
  const [choice, setChoice] = useState({ hasTeam, isTeamMode: hasTeam });
  // Whoever gets or loses a team starts anew from what that offers.
  const isTeamMode = choice.hasTeam === hasTeam ? choice.isTeamMode : hasTeam;

  const change = (isTeam: boolean) => {
    startTransition(() => setChoice({ hasTeam, isTeamMode: isTeam }));
    void trackEvent(HomeEvents.ModeSwitchClicked, { mode: isTeam ? 'team' : 'my' });
  };

  return (
    <>
      {hasTeam && (
        <View style={styles.modes}>
          <Separator style={styles.separator} />
          <ButtonSwitchControl
            items={[
              { label: t('action.my_items'), value: false },
              { label: t('action.team_items'), value: true },
            ]}
            value={isTeamMode}
            setValue={change}
          />
        </View>
      )}
      <HomeLeavesSection key={`leaves-${isTeamMode}`} isTeamMode={isTeamMode} />
      <HomeRequestsSection key={`requests-${isTeamMode}`} isTeamMode={isTeamMode} />
    </>
  );
}

const styles = StyleSheet.create({
  modes: { gap: 24 },
  separator: { marginHorizontal: layoutPadding },
});
