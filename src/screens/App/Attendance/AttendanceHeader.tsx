/*
 * Renders the title bar of the attendance screen and, in some cases, a row above it that leads
 * back to a profile. The title bar only reports presses to its parent, which opens the menus,
 * whereas the row navigates by itself. Whether the row is shown also decides which of the two
 * takes the top safe area, so one condition controls both.
 */
import { use } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { TopBarContext } from '@/core/navigation/TopBarContext';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsTab } from '@/core/navigation/useIsTab';
import type { CalendarType, DrawerItem } from '@/data/attendance/attendanceQueries';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { getLocalizedFullName } from '@/utils/personNames';
import { CALENDARDATA } from './CALENDARDATA';

type Props = {
  drawerItem: DrawerItem;
  calendarType: CalendarType;
  /** The employee from whose profile the screen was opened. Undefined in the attendance tab. */
  openedFor?: ViewedEmployee;
  /**
   * Called by the left icon, which CustomHeader treats as its back button.
   */
  onOpenDrawer: () => void;
  onOpenCalendarTypes: () => void;
};

export function AttendanceHeader({
  drawerItem,
  calendarType,
  openedFor,
  onOpenDrawer,
  onOpenCalendarTypes,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isTab = useIsTab();
  // The tab check and canGoBack are needed besides the employee, because goBack in WayBack needs a
  // previous screen. When this is true, the title bar gets only the right and left edges, or the
  // top inset would be added twice.
  const hasWayBack = openedFor !== undefined && !isTab && navigation.canGoBack();
  // The type is matched by title, so 'Week' gives the icon calendarWeek. A type without a match
  // falls back to the first entry, the day view.
  const view = CALENDARDATA.find(({ title }) => title === calendarType) ?? CALENDARDATA[0];
  return (
    <>
      {hasWayBack ? <WayBack employee={openedFor} /> : null}
      <CustomHeader
        title={t(drawerItem)}
        leftIcon={images.icMenu}
        leftIconSize={24}
        leftIconLabel={[t('attendance'), t('report')].join(' / ')}
        onBack={onOpenDrawer}
        rightIcon={images[view.icon]}
        rightIconSize={24}
        rightIconLabel={t('calendar_view')}
        onPressRightIcon={onOpenCalendarTypes}
        underLine={false}
        safeAreaEdges={hasWayBack ? ['right', 'left'] : undefined}
      />
    </>
  );
}

/**
 * The back button. The employee's own profile may be a part of the menu, to which the button then
 * leads; a colleague's profile is the previous screen.
 */
function WayBack({ employee }: { employee: ViewedEmployee }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // While no user is known, the left side is undefined and doesn't equal an id that is set. The
  // profile then counts as a colleague's, and the name is shown.
  const isMine = useCurrentUser((user) => user?.id === employee.id);
  const { isProfileInMenu } = use(TopBarContext);
  // Both conditions are needed: a colleague's profile, or an own profile outside the menu, is
  // reached with goBack. In the remaining case MoreScreen replaces the attendance screen, which
  // therefore doesn't stay behind it in the history.
  const isMenuBack = isProfileInMenu && isMine;
  return (
    <SafeAreaView edges={['top', 'right', 'left']} style={styles.place}>
      <Pressable
        role="button"
        onPress={() => (isMenuBack ? navigation.replace('MoreScreen') : navigation.goBack())}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Picture
          source={images.chevron_left}
          size={20}
          color={appColors.BLACK}
          style={direction.isRTL && styles.turned}
        />
        <Typography variant="bodyLarge">{t('label.profile_tab')}</Typography>
      </Pressable>
      {isMine ? null : (
        <Typography variant="labelMedium" numberOfLines={1} style={styles.name}>
          {getLocalizedFullName(employee)}
        </Typography>
      )}
    </SafeAreaView>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line instead of pushing the button
 * aside. Half a turn makes the left chevron point right in right-to-left layouts.
 */
const styles = StyleSheet.create({
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: appColors.WHITE,
  },
  name: { flexShrink: 1, marginHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  pressed: { opacity: 0.5 },
  turned: { transform: [{ rotate: '180deg' }] },
});
