/*
 * Shows the leaves and requests of the home screen, with a switch above them for employees who
 * have a team. The mode is kept here and passed to both sections, so they always show the same
 * side. The requests are handed to the leaves section as its children.
 */
import { startTransition, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeEvents } from './HomeEvents';
import { HomeLeavesSection } from './HomeLeavesSection/HomeLeavesSection';
import { HomeRequestsSection } from './HomeRequestsSection/HomeRequestsSection';
import { AwaitedAboveContext } from './HomeSection/useSectionRoom';

/**
 * The sections with leaves and requests. Employees with a team can switch between their own and the
 * team's.
 */
export function HomeListsSections() {
  const { t } = useTranslation();
  const { trackEvent } = useAnalytics();
  // As long as there is no user, the employee counts as having no team.
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs ?? false);
  // The choice is stored with the hasTeam it was made for. If hasTeam turns from false to true,
  // the stored pair no longer matches and the team's items show in that same render, without an
  // effect.
  const [choice, setChoice] = useState({ hasTeam, isTeamMode: hasTeam });
  // When an employee gets or loses a team, the choice is reset to the default.
  const isTeamMode = choice.hasTeam === hasTeam ? choice.isTeamMode : hasTeam;
  // While this is set, a placeholder takes the place of the switch, so the mode can't be changed
  // yet.
  const isAwaitedAbove = useContext(AwaitedAboveContext);
  const { button } = useHomeCardSkeletonStyles().themedStyles;

  const change = (isTeam: boolean) => {
    // As a transition, the switch to the other lists doesn't block more urgent updates while they
    // render.
    startTransition(() => setChoice({ hasTeam, isTeamMode: isTeam }));
    void trackEvent(HomeEvents.ModeSwitchClicked, { mode: isTeam ? 'team' : 'my' });
  };

  // The key changes with the mode, so the leaves section is mounted anew. Otherwise its index of
  // the first visible card would carry over to a different list.
  return (
    <>
      {hasTeam && (
        <View style={styles.modes}>
          <Separator style={styles.inset} />
          {isAwaitedAbove ? (
            <Skeleton style={[button, styles.inset]} />
          ) : (
            <ButtonSwitchControl
              items={[
                { label: t('action.my_items'), value: false },
                { label: t('action.team_items'), value: true },
              ]}
              value={isTeamMode}
              setValue={change}
            />
          )}
        </View>
      )}
      <HomeLeavesSection key={String(isTeamMode)} isTeamMode={isTeamMode}>
        <HomeRequestsSection isTeamMode={isTeamMode} />
      </HomeLeavesSection>
    </>
  );
}

const styles = StyleSheet.create({
  modes: { gap: 24 },
  inset: { marginHorizontal: layoutPadding },
});
